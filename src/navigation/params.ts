import type {NavigationProp} from '@react-navigation/native';

import type {FileRef} from '@/components/media/fileRef';
import type {
  StaffDepartment,
  StaffDirectoryEntry,
  VisitorEntry,
  VisitorMeeting,
} from '@/contract/admin';
import type {Choice, Id} from '@/contract/common';
import type {ConsentFormRecord} from '@/contract/consent';
import type {AssignmentRecord, ClassSubjectCountEntry, HomeworkRecord} from '@/contract/coursework';
import type {DirectoryStudentRecord} from '@/contract/directory';
import type {
  ContentSearched,
  EcontentChapter,
  EcontentTopic,
  LearningChapter,
  LearningResource,
  LearningSubject,
  LearningTopic,
  ResourceQuery,
} from '@/contract/elearning';
import type {EmployeeRecord, SchoolSection, StudentAttendanceStatus} from '@/contract/employee';
import type {FeedbackRecord} from '@/contract/feedback';
import type {SaleReceipt} from '@/contract/fees';
import type {ClassLeaveRecord, LeaveRecordEntry, StaffLeaveRecord} from '@/contract/leave';
import type {DiaryChapter, TeacherDiaryEntry} from '@/contract/lessons';
import type {LibraryBookRecord} from '@/contract/library';
import type {StaffSessionRecord} from '@/contract/liveclasses';
import type {
  AttendanceSummaryCard,
  HostelStudentAttendance,
  PeriodAttendanceQuery,
  StudentAttendanceRow,
} from '@/contract/marking';
import type {DownloadRecord, GalleryAlbumRecord, GalleryImageRecord} from '@/contract/media';
import type {PtmAttendee, PtmStudentRecord} from '@/contract/meetings';
import type {CircularRecord, MailRecord, NewsRecord} from '@/contract/messages';
import type {GatewayPageParams, SdkPayment} from '@/contract/payments';
import type {
  AchievementGroup,
  AchievementRecord,
  MarkEntrySubject,
  StaffAchievementRecord,
} from '@/contract/progress';
import type {ApprovalRequisition} from '@/contract/requisitions';
import type {VerifiedUser} from '@/contract/signin';
import type {StaffAttendanceDay} from '@/contract/staffAttendance';
import type {ComplaintRegister} from '@/contract/stafftools';
import type {AdhocTask, LeadTravelRecord, SalarySlip} from '@/contract/staffwork';
import type {StaffSyllabusRecord} from '@/contract/syllabus';
import type {CircularDetail} from '@/lib/circularDetail';
import type {UnsettledPayment} from '@/Store/unsettledPayments';

import type {RouteName} from './routes';

/** `record` is the payment, which the phone keeps until the payer leaves the page. */
type GatewayPage = GatewayPageParams & {record?: UnsettledPayment};

/**
 * The parameters of each route; one that is not named here takes none. A chosen employee or student is
 * passed as a whole record.
 */
type RouteParams = {
  VideoContainer: {data?: FileRef};
  EnterMobileNum: {userData: VerifiedUser};
  OtpVerify: {transactionNo: Id; userData: VerifiedUser; phoneNumber: string};
  ChangePasswordForgot: {userData: VerifiedUser};
  /** From the dashboard it searches the features, from elsewhere the circulars it is given. */
  Search: {comingFrom?: PlainRoute; circularData?: CircularRecord[]} | undefined;
  CircularDetail: {circularDetail: CircularDetail};
  SearchFroCircular: {circularData?: CircularRecord[]; comingFrom?: PlainRoute} | undefined;
  CardDetails: OpenedMail;
  TeacherCardDetails: OpenedMail;
  SchoolCardDetail: OpenedMail;
  MailSearch: SearchedMails;
  AdminMailSearch: SearchedMails;
  /** the mail to forward */
  ForwardMail: {data: MailRecord};
  TeacherComposeMail: {data: MailRecord} | undefined;
  HomeworkDetails: {data: HomeworkRecord};
  /** With a record it edits that one; the administrators' records write some fields in their own way. */
  TeacherCreateHomework:
    {data?: AssignmentRecord; isEdit?: boolean; fromAdmin?: boolean} | undefined;
  TeacherHomeworkDetails: {data: AssignmentRecord; fromAdmin?: boolean};
  /** the id of a homework */
  StudentView: {assignmentTypeId: Id};
  HomeworkStatus: {assignmentTypeId: Id; data?: AssignmentRecord};
  HomeworkSubmit: {navigateData: SubmissionParams};
  HomeworkSubjectWise: {className?: string; ClassObj: ClassSubjectCountEntry};
  HomeworkListScreen: {subjectid?: Id; ClassObj: ClassSubjectCountEntry};
  TeacherSyllbus: {isAdmin?: boolean} | undefined;
  AddSyllabus:
    {item?: Partial<StaffSyllabusRecord>; isEdit?: boolean; isAdmin?: boolean} | undefined;
  /** An employee looks at one student; without parameters it is the signed-in one. */
  Attendance: {isTeacher?: boolean; studentid?: Id; academicYearId?: Id} | undefined;
  ReplyMail: AnsweredMail;
  TeacherReplyMail: AnsweredMail;
  NewsDetail: {data: NewsRecord};
  /** the path of a challan; a push message brings none */
  ChallanDetails: {data?: string} | undefined;
  SaleDetailItems: SaleReceipt;
  PayWeb: GatewayPage;
  razorWeb: GatewayPage;
  cashFreeWeb: GatewayPage;
  RazorPayReceiptView: SdkPayment;
  PaytmReceipt: SdkPayment;
  QuizMainScreen: {isSubmitted?: boolean} | undefined;
  QuizResultScreen: {quizId?: Id};
  /** Each new record opens the question with this place in the paper, counted from 1. */
  QuizQuestionScreen: {questionId?: number; change?: boolean} | undefined;
  /** a teacher looks at one of the students */
  RemarkScreen: {isTeacher?: boolean; studentProfileId?: Id; academicYearId?: Id} | undefined;
  /** a report's path on the school's server */
  ResultDetails: {link?: string} | undefined;
  /** the whole group */
  AchivementDetails: {activitygroupid: AchievementGroup};
  AchivementSubcategory: {activitygroupid: AchievementGroup};
  StudentAchievementDetails: {data: {item: AchievementRecord}};
  TeacherAchivementDetails: {data: {item: StaffAchievementRecord}};
  /** an entry of the mark entry, or only the names of one, whose pupils nobody can ask for */
  FillMarks: {
    item?: MarkEntrySubject;
    subject?: string;
    activity?: string;
    class?: string;
    unit?: string;
  };
  SubjectScreen: {item: {subject?: string; class?: string; unit?: string}} | undefined;
  AddPTM: {sectionarray?: SchoolSection[]; employeeId?: Id} | undefined;
  PTMStudentList: {ptmid: Id; saved?: PtmStudentRecord};
  PTMDetails: {item: PtmStudentRecord; ptmattendbylist?: PtmAttendee[]; ptmid: Id};
  PtmDetails: {
    teacherRemark?: string;
    parentRemark?: string;
    recomandation?: string;
    attenderName?: string;
  };
  AllSubjectScreen: {data: readonly LearningSubject[]};
  SubjectCardScreen: {data: LearningSubject};
  /** `subjectName` is '' for a chapter that a search found */
  SubjectSummaryScreen: {data: LearningChapter; subjectName: string};
  Topic: {data: LearningTopic; subjectName: string; chapterName?: string};
  SubtopicSummary: SubtopicParams;
  /** Searches the list as it is when it opens. */
  ELearningSearch: ContentSearched;
  TeacherELearningSearch: Partial<ContentSearched> | undefined;
  ElearingSubject: {className: string; subject_count?: Id; classid: Id};
  SubjectListElearning: {className: string; subjectName: string; classid: Id; subjectid: Id};
  /** The forms of the content: with `isEdit` for what exists, which is handed in. */
  CreateSubjectElearning: {
    classid: Id;
    subjectid: Id;
    isEdit: boolean;
    id?: Id;
    chapter_no?: Id;
    chapter_name?: string;
    description?: string;
  };
  AddTopic: {chapterid: Id} & LevelFormParams;
  AddSubTopic: {topicid: Id} & LevelFormParams;
  /** `topicid` and `subtopic` are those of the page, '' above their level */
  AddVideoResourse: {
    type: 'Video' | 'Audio' | 'Document' | 'WebLink';
    typeid: number;
    isEdit: boolean;
    id: Id;
    topicid: Id;
    subtopic: Id;
    data?: LearningResource;
  };
  /** A new entry chooses among the chapters; with `isEdit` it is that of the list's `date`. */
  CreateTeacherDiary: {
    selectedSectionID: Id;
    selectedSubjectID: Id;
    isEdit: boolean;
    chapter_array?: DiaryChapter[];
    item?: TeacherDiaryEntry;
    date?: string;
  };
  /** `subjectName` is the page's title; the list of chapters gives the chapter's own name */
  TeacherSubjectSummary: {data: EcontentChapter; subjectName: string};
  TeacherTopic: {
    data: EcontentTopic;
    subjectName: string;
    chapterName?: string;
    chapterid: Id;
  };
  TeacherSubtopicSummary: SubtopicParams;
  /** `paramsid` 2 plans a new session, 1 changes the one in `navigationData` */
  TeacherCreateEconnect: {paramsid: 1 | 2; navigationData?: StaffSessionRecord};
  /** a teacher looks at one of the students */
  Transport: {isTeacher?: boolean; studentProfileId?: Id} | undefined;
  /** the school's tracking page, or the app's own map around a place; `seenAt` is in ms */
  mapView: {
    type: 'Web' | 'Map';
    url?: string;
    latitude?: string | number;
    longitude?: string | number;
    address?: string;
    seenAt?: number;
  };
  LibraryResult: {tempArray?: LibraryBookRecord[]} | undefined;
  TeacherLibraryResult: {tempArray?: LibraryBookRecord[]} | undefined;
  DownloadDetails: ResourceParams | undefined;
  DownloadNewDetails: ResourceParams | undefined;
  /** the album; the staff's own gallery sets `isfromTeacher` on both pages */
  GalleryViewAll: {data: GalleryAlbumRecord; isfromTeacher?: boolean};
  ImagePreviewScreen: {
    currentActive: GalleryImageRecord;
    allImages: GalleryImageRecord[];
    isfromTeacher?: boolean;
  };
  ConsentFormDetails: {item: ConsentFormRecord};
  /** a form that is being accepted, and the status that it gets */
  FeedbackSignatureScreen: {infoData: ConsentFormRecord; statusid: Id};
  FeedbackQuestionScreen: {
    data?: FeedbackRecord['question_array'];
    feedbackId: Id;
    templateId?: Id;
  };
  SubmittedFeedbackPage: {data: FeedbackRecord};
  /** without parameters it is the signed-in employee who clocks in */
  MarkGeoAttendance: {employeeData?: EmployeeRecord} | undefined;
  /** `attendanceDate` is "YYYY-MM-D" */
  MyAttendanceDetailScreen: {
    data: StaffAttendanceDay;
    attendanceDate: string;
    employeeName?: string;
    employeeData?: EmployeeRecord;
  };
  TeacherMarkAttandance: RosterParams;
  /** the students of one record; `createDate` is its day, "DD-MM-YYYY" */
  GroupHostelAttendance: {
    groupData: HostelStudentAttendance[];
    hostelName?: string;
    floorName?: string;
    createDate: string;
    frequencyId: Id;
    hostelID: Id;
    floorId: Id;
  };
  /** the complaint to correct; without one it is a new one */
  TeacherCreateComplaint: {itemData?: ComplaintRegister} | undefined;
  /** with the stores and statuses that came with the list */
  TeacherRequisitionDetails: {
    itemData: ApprovalRequisition;
    store_array: Choice[];
    status_array: Choice[];
    requisitiontype?: string;
  };
  /** `data` is '' for a new visit, as for a new task; `lead` comes back from its search */
  MyDayStart: {isUpdate: boolean; data: LeadTravelRecord | ''; lead?: Choice} | undefined;
  CreateAssignTask: {isUpdate: boolean; data: AdhocTask | ''; picked?: PickedChoice} | undefined;
  MyTaskDetails: {item: AdhocTask; statusArray?: Choice[]; picked?: PickedChoice};
  /** chooses one of `teacherarray`, whatever it lists, for the form `opener`; `hide` is for its search field */
  AssignToSearch:
    | {
        teacherarray?: Choice[];
        viewTitle?: string;
        hide?: 'none';
        opener?: 'CreateAssignTask' | 'MyTaskDetails';
      }
    | undefined;
  PayslipDetails: {data: SalarySlip; Salary_Months?: Choice[]};
  /** `comeFrom` is the title of all three */
  TeamLeave: {comeFrom?: string} | undefined;
  LeaveDetails: {item: ClassLeaveRecord; comeFrom?: string};
  TeamLeaveDetails: {item: StaffLeaveRecord; comeFrom?: string};
  LeaveRecordDetails: {item: LeaveRecordEntry};
  ClassStudentDetail: {className?: string; studentCount?: Id; classId?: Id; sectionId?: Id};
  StudentProfile: {data: DirectoryStudentRecord};
  StaffList: {selectedDepartment: StaffDepartment};
  StaffDetailsScreen: {staffDetail: StaffDirectoryEntry};
  VisitorDetails: {data: VisitorEntry};
  CreateManageWebsite: {title: string; heading: string};
  MeetingRemarkDetail: {navigationData: VisitorMeeting & {employeeid: Id}};
  MeetingRemarksDetails: Partial<SampleVisitor> | undefined;
  AppointmentRemarkDetails: Partial<SampleVisitor> | undefined;
  searchStudentProfile: Partial<SampleStudent> | undefined;
};

/** One pupil's answer to a homework; a sample page names no pupil. */
export type SubmissionParams = {
  AssignmentTypeId?: Id;
  StudentId?: Id;
  Academicyearid?: Id;
  data?: AssignmentRecord;
};

/** What was chosen on the page with this title. */
type PickedChoice = {viewTitle?: string; choice: Choice};

type SubtopicParams = {
  subjectName: string;
  chapterName: string;
  topicName: string;
  subtopicName: string;
  payload: ResourceQuery;
};

type LevelFormParams = {isEdit: boolean; id?: Id; name?: string; description?: string};

type OpenedMail = {data: MailRecord; isOutbox?: boolean};

/** The lists as they are when the search opens; `tab` is 0 for the inbox and 1 for the sent mails. */
type SearchedMails = {
  data: {inbox: readonly MailRecord[]; outbox: readonly MailRecord[]};
  tab: number;
  fromTeacher?: boolean;
};

/** A mail of the school's mailbox is answered there. */
type AnsweredMail = {data: MailRecord; mailbox?: 'SchoolMailBox'};

/** One resource of the downloads. */
type ResourceParams = {
  name?: string;
  webUrl?: string;
  date?: string;
  dwonloadPath?: string;
  ImageArray?: DownloadRecord['image_array'];
};

/** A class for a day, or the students of a class or group for one period; `date` is "DD-MM-YYYY". */
type RosterParams = {date: string; statusArray?: StudentAttendanceStatus[]} & (
  | {type: 'd_wise'; attendenceData: AttendanceSummaryCard}
  | {
      type: 's_wise' | 'g_wise';
      attendenceData: StudentAttendanceRow[];
      parameters: PeriodAttendanceQuery;
      selectedSectionId?: Id;
    }
);

/** A visitor's request and a student's documents, as the sample pages hand them on. */
export type SampleVisitor = Record<
  | 'Name'
  | 'Status'
  | 'Regarding'
  | 'PhoneNumber'
  | 'VisitorPass'
  | 'TimeIn'
  | 'TimeOut'
  | 'Address',
  string
>;
export type SampleStudent = Record<
  'Name' | 'Class' | 'EnrollmentNo' | 'DocumentUploadDate',
  string
>;

type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : undefined;

export type ParamList = {[Name in RouteName]: ParamsOf<Name>};

/** The routes that open without parameters. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends ParamList[Name] ? Name : never;
}[RouteName];

/** What every screen gets to open other screens by name and to go back. */
export type AppNavigation = NavigationProp<ParamList>;

export type ScreenProps<Name extends RouteName = RouteName> = {
  navigation: AppNavigation;
  route: {name: Name; key: string; params: ParamsOf<Name>};
};
