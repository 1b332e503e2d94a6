import {line, paleTile, tile, type Picture, type Tint} from '../shapes';

/** Every feature has one icon and one colour, wherever it appears. */
type Feature = {icon: string; tint: Tint; grid: string; recent?: string; menu?: string};

const features: Feature[] = [
  {
    icon: 'trophy',
    tint: 'orange',
    grid: 'Academics/Achievement',
    recent: 'Achievement',
    menu: 'academic/achievement',
  },
  {
    icon: 'calendar-check',
    tint: 'green',
    grid: 'Academics/Attendance',
    recent: 'Attendance',
    menu: 'academic/attendance',
  },
  {
    icon: 'notebook',
    tint: 'violet',
    grid: 'Academics/Homework',
    recent: 'Homework',
    menu: 'academic/homework',
  },
  {
    icon: 'chart-line-up',
    tint: 'sky',
    grid: 'Academics/Performance',
    recent: 'Performance',
    menu: 'academic/performance',
  },
  {
    icon: 'exam',
    tint: 'pink',
    grid: 'Results/Results',
    recent: 'Results',
    menu: 'academic/results',
  },
  {
    icon: 'chat-centered-text',
    tint: 'teal',
    grid: 'Academics/Remarks',
    recent: 'remark',
    menu: 'academic/remarks',
  },
  {
    icon: 'list-checks',
    tint: 'orange',
    grid: 'Academics/syllabus123',
    recent: 'Syllabus',
    menu: 'academic/syllabus',
  },
  {icon: 'list-checks', tint: 'orange', grid: 'Academics/SyllabusIcon'},
  {
    icon: 'table',
    tint: 'sky',
    grid: 'Academics/TimeTable',
    recent: 'TimeTable1',
    menu: 'academic/timetable',
  },

  {
    icon: 'suitcase-rolling',
    tint: 'orange',
    grid: 'Communication/ApplyLeave',
    recent: 'ApplyLeave',
    menu: 'communication/apply-leaves',
  },
  {
    icon: 'calendar-dots',
    tint: 'red',
    grid: 'Communication/Calendar',
    recent: 'Calendar',
    menu: 'communication/calendar',
  },
  {
    icon: 'megaphone',
    tint: 'sky',
    grid: 'Communication/Circular',
    recent: 'Circulars',
    menu: 'communication/circular',
  },
  {
    icon: 'images',
    tint: 'pink',
    grid: 'Communication/ImageGallery',
    recent: 'ImageGallery',
    menu: 'communication/image-gallery',
  },
  {
    icon: 'envelope',
    tint: 'violet',
    grid: 'Communication/MailBox',
    recent: 'MailBox',
    menu: 'communication/mail-box',
  },
  {
    icon: 'newspaper',
    tint: 'green',
    grid: 'Communication/News',
    recent: 'News',
    menu: 'communication/news',
  },
  {
    icon: 'chat-circle-dots',
    tint: 'teal',
    grid: 'Communication/SMSHistory',
    recent: 'SMSHistory',
    menu: 'communication/sms-history',
  },
  {icon: 'squares-four', tint: 'navy', grid: 'Communication/OtherApps', recent: 'OtherApps'},

  {
    icon: 'chats-circle',
    tint: 'orange',
    grid: 'Discussion',
    recent: 'Discussion',
    menu: 'digital-learning/discussion',
  },
  {
    icon: 'video-camera',
    tint: 'sky',
    grid: 'E-Connect',
    recent: 'E-Connect',
    menu: 'digital-learning/e-connect',
  },
  {
    icon: 'graduation-cap',
    tint: 'violet',
    grid: 'E-Learning',
    recent: 'elearning',
    menu: 'digital-learning/e-learning',
  },
  {icon: 'lightbulb', tint: 'pink', grid: 'Quiz', recent: 'Quiz', menu: 'digital-learning/quiz'},

  {
    icon: 'identification-card',
    tint: 'sky',
    grid: 'ParentCorner/Attender',
    recent: 'Attender',
    menu: 'parent-desk/attender',
  },
  {
    icon: 'signature',
    tint: 'teal',
    grid: 'ParentCorner/ConsentForm',
    recent: 'ConsentForm',
    menu: 'parent-desk/consent-form',
  },
  {
    icon: 'star',
    tint: 'orange',
    grid: 'ParentCorner/Feedback',
    recent: 'Feedback',
    menu: 'parent-desk/feedback',
  },
  {
    icon: 'currency-inr',
    tint: 'green',
    grid: 'ParentCorner/Fees',
    recent: 'Fees',
    menu: 'parent-desk/fees',
  },
  {
    icon: 'wallet',
    tint: 'violet',
    grid: 'ParentCorner/ImprestAccount',
    recent: 'ImprestAccount',
    menu: 'parent-desk/wallet',
  },
  {
    icon: 'first-aid-kit',
    tint: 'red',
    grid: 'ParentCorner/Infirmary',
    recent: 'Infirmary',
    menu: 'parent-desk/infirmary',
  },
  {
    icon: 'shopping-bag',
    tint: 'pink',
    grid: 'ParentCorner/SaleItem',
    recent: 'SaleItem',
    menu: 'parent-desk/sale-item',
  },
  {icon: 'receipt', tint: 'navy', grid: 'FeeChallan', recent: 'FeeChallan'},

  {
    icon: 'download-simple',
    tint: 'sky',
    grid: 'Others/Downloads',
    recent: 'Downloads',
    menu: 'others/downloads',
  },
  {
    icon: 'bus',
    tint: 'orange',
    grid: 'Others/Transport',
    recent: 'Transport',
    menu: 'others/transport',
  },
  {
    icon: 'fork-knife',
    tint: 'green',
    grid: 'Others/MealMenu',
    recent: 'MealMenu',
    menu: 'others/meal-menu',
  },
  {
    icon: 'books',
    tint: 'violet',
    grid: 'Others/Library',
    recent: 'Library',
    menu: 'others/library',
  },
  {icon: 'file-text', tint: 'teal', grid: 'Others/OtherReports', recent: 'OtherReports'},
  {icon: 'contactless-payment', tint: 'navy', grid: 'Others/RFID', recent: 'RFID'},
];

const menuEntries = {
  Refresh: 'arrows-clockwise',
  ChangePassword: 'lock-key',
  ParentDesk: 'headset',
  AboutUs: 'info',
  rateUs: 'star',
  logOut: 'sign-out',
};

const drawn: Record<string, Picture> = {};
for (const {icon, tint, grid, recent, menu} of features) {
  drawn[`Images/DashboardIcon/${grid}.png`] = tile(`${icon}-fill`, tint);
  if (recent) drawn[`Images/DashboardIcon/RecentViewIcon/${recent}.png`] = paleTile(icon, tint);
  if (menu) drawn[`Images/services-icon/theme-blue/${menu}.png`] = tile(`${icon}-fill`, 'navy');
}
for (const [name, icon] of Object.entries(menuEntries)) {
  drawn[`Images/DashboardIcon/SidebarIcon/${name}.png`] = paleTile(icon, 'sky', 32);
}

export const featurePictures: Record<string, Picture> = {
  ...drawn,
  'Images/DashboardIcon/SidebarIcon/addUserIcon.png': line('user-plus-bold', '#194880', 24),
  'Images/DashboardIcon/SidebarIcon/forWordIcon.png': line('caret-right-bold', '#ffffff', 20),
};
