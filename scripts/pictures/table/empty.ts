/*
 * Turns two tables of icon names into the illustrations for empty lists and error screens. Each
 * row names a main icon and two companions; draw adds the folder and ending to the file name,
 * chooses a ground and hands the result to the scene function for that table. The wide and the
 * square table go through the same steps and end up in one record. A row's position matters,
 * because the ground follows from it where the row gives none.
 */
import {scene, squareScene, type Scene} from '../scenes';
import type {Picture} from '../shapes';

/**
 * The order is fixed: middle icon, left companion, right companion. The optional number picks the
 * ground; the automatic choice gives 0, 1 or 2, so a named one belongs in that range too.
 */
type Row = [main: string, left: string, right: string, ground?: number];

/**
 * What an empty list shows, by file: the icon in the middle and its companions. New ones go to the end:
 * the ground comes from a row's place unless the row names it, so one in the middle would redraw all that follow.
 */
const scenes: Record<string, Row> = {
  attenderEmptyScreen: [
    'identification-card',
    'busts-in-silhouette',
    'magnifying-glass-tilted-right',
  ],
  achivementNoDataFound: ['trophy', 'sports-medal', 'glowing-star'],
  circularEmptyState: ['megaphone', 'page-facing-up', 'bell'],
  coming_soon: ['rocket', 'hammer-and-wrench', 'hourglass-not-done'],
  complaintNoDataFound: ['loudspeaker', 'page-facing-up', 'check-mark-button'],
  discussionNoDataFound: ['speech-balloon', 'student', 'right-anger-bubble'],
  ELearningEmpty: ['graduation-cap', 'laptop', 'books'],
  EmptyQuizHeader: ['light-bulb', 'red-question-mark', 'pencil'],
  EmptyReports: ['bar-chart', 'page-facing-up', 'magnifying-glass-tilted-right'],
  feePaymentPending: ['credit-card', 'hourglass-not-done', 'coin'],
  galleryNoDataFound: ['framed-picture', 'camera', 'sun'],
  homeworkNoDataFound: ['memo', 'party-popper', 'backpack'],
  InfirmaryNoDataFound: ['hospital', 'stethoscope', 'adhesive-bandage'],
  inspectionEmptyState: ['clipboard', 'magnifying-glass-tilted-left', 'check-mark-button'],
  leaveNoDataFound: ['luggage', 'palm-tree', 'calendar'],
  libraryNotFound: ['books', 'glasses', 'bookmark'],
  mailNoDataFound: ['open-mailbox-with-lowered-flag', 'envelope', 'incoming-envelope'],
  mealMenuNoDataFound: ['fork-and-knife-with-plate', 'red-apple', 'glass-of-milk'],
  myStudentsNoDataFound: ['student', 'backpack', 'school'],
  newsNoDataFound: ['newspaper', 'megaphone', 'hot-beverage'],
  NoBirthday: ['birthday-cake', 'balloon', 'wrapped-gift'],
  noSearchFound: ['magnifying-glass-tilted-left', 'open-file-folder', 'red-question-mark'],
  'notification-empty-state': ['bell', 'zzz', 'check-mark-button'],
  quizSubmitted: ['party-popper', 'check-mark-button', 'trophy'],
  remarkNoDataFound: ['speech-balloon', 'pencil', 'star'],
  searchNotFound: ['magnifying-glass-tilted-left', 'puzzle-piece', 'thinking-face'],
  syllbusNotFound: ['page-with-curl', 'pencil', 'books'],
  'CommonIcon/consent_no_data_found': ['page-with-curl', 'fountain-pen', 'check-mark-button'],
  'CommonIcon/myday_not_found': ['briefcase', 'compass', 'spiral-calendar'],
  'CommonIcon/no_lesson_plan': ['spiral-notepad', 'pencil', 'triangular-ruler'],
  'CommonIcon/no_syllabus_found': ['open-book', 'pencil', 'books'],
  'CommonIcon/no_task_found': ['clipboard', 'pencil', 'check-mark-button'],
  'CommonIcon/ptm_no_data_found': ['handshake', 'speech-balloon', 'calendar'],
  'Downloads/downloadDataNotFound': ['inbox-tray', 'file-folder', 'page-facing-up'],
  'E-connect/EconnectNDF': ['laptop', 'headphone', 'video-camera'],
  'SaleItem/SaleItemNDF': ['shopping-bags', 'label', 'shopping-cart'],
  'Sms-History/SMShistoryNDF': ['mobile-phone', 'speech-balloon', 'envelope'],
  'StudentDetail/StudentDetailsEmptyState': [
    'student',
    'identification-card',
    'magnifying-glass-tilted-right',
  ],
  'TimeTableImages/noTimeTable': ['calendar', 'alarm-clock', 'pencil'],
  'Transport/transportNoDataFound': ['bus', 'bus-stop', 'round-pushpin'],
  'Wallet/WalletNDF': ['purse', 'coin', 'credit-card'],
  'Fees/paid': ['receipt', 'check-mark-button', 'coin', 1],
};

/**
 * Counted separately from the table above, so a new row there leaves these grounds alone. Here too
 * a row in the middle would shift those after it.
 */
const squares: Record<string, Row> = {
  'illustration-404': ['compass', 'cactus', 'world-map'],
  'illustration-no-internet': ['satellite-antenna', 'cloud', 'cloud'],
  'illustration-something-went-wrong': ['toolbox', 'gear', 'wrench'],
  'Remarks/CommonIcon/empty_remarks': ['speech-balloon', 'pencil', 'star'],
};

/**
 * The shape is passed in, so both tables share the numbering. Rows 0, 1 and 2 get grounds 0, 1 and
 * 2, and row 3 starts again at 0; 'Fees/paid' stands at index 41 and would get 2, but its own 1
 * wins. The ?? lets a named 0 count as a choice too. Object.entries keeps the written order for
 * names like these, but a name made only of digits would jump to the front and shift the rest.
 */
const draw = (table: Record<string, Row>, shape: (scene: Scene) => Picture) =>
  Object.entries(table).map(([file, [main, left, right, ground]], index) => [
    `Images/${file}.png`,
    shape({main, left, right, blob: ground ?? index % 3}),
  ]);

/**
 * Both lists become one record, so a file named in both tables would keep only the square drawing.
 */
export const emptyPictures: Record<string, Picture> = Object.fromEntries([
  ...draw(scenes, scene),
  ...draw(squares, squareScene),
]);
