import type {AcademicSession, ApiReply, Id} from './common';

/** One feature that the school enables; it shows while `hidden` equals 0 by value. */
export type ApplicationEntry = {
  app_id: string;
  application_name: string;
  hidden?: number | boolean | string | null;
  /** set on a recorded tap: the student who tapped */
  currentUserId?: Id;
  icon_shortname?: string;
  icon_label?: string;
  url?: string;
};

/** An address of the school's own among the features, shown on one phone platform. */
export type LinkEntry = {
  icon_shortname: string;
  icon_label?: string;
  app_type_name?: string;
  application_group_name?: string;
  url?: string;
  hidden?: number | boolean | string | null;
};

export type ApplicationArray = {
  Academics?: ApplicationEntry[];
  Communication?: ApplicationEntry[];
  Digital_Learning?: ApplicationEntry[];
  Parent_Desk?: ApplicationEntry[];
  other?: ApplicationEntry[];
  other_app_integration?: LinkEntry[];
};

/** A child of a parent account. */
export type FamilyMember = {
  studentid: Id;
  studentname?: string;
  classname?: string;
  sectionname?: string;
  enrollmentno?: string;
  mobileno?: string;
  studentimage?: string;
};

/** The signed-in student's record, from which every student screen takes its ids. */
export type DashboardData = FamilyMember & {
  studentprofileid?: Id;
  academicyearid?: Id;
  academicyear_array?: AcademicSession[];
  classid?: Id;
  sectionid?: Id;
  emailid?: string;
  pincode?: string;
  house?: string;
  class_teacher_name?: string;
  class_teacher_phone?: string;
  hide_class_teacher_name?: boolean;
  hide_class_teacher_mobile_no?: boolean;
  academic_obj?: {
    rollno?: Id;
    doa?: string;
    dob?: string;
    gender?: string;
    religion?: string;
    bloodgroup?: string;
    nationality?: string;
  };
  parent_obj?: {
    fathername?: string;
    fatherphoneno?: string;
    fatheremailid?: string;
    mothername?: string;
    motherphoneno?: string;
    motheremailid?: string;
  };
  address_obj?: {home_address?: string; corr_address?: string};
  application_array?: ApplicationArray;
  family_array?: FamilyMember[];
};

export type DashboardDataReply = ApiReply<DashboardData>;

/** `type` is "live_class", "live_quiz", "fee" or "book" in any case; times are "hh:mm". */
export type DashboardAlert = {
  type: string;
  student_live_classes?: {
    subjectName?: string;
    meeting_start_time?: string;
    meeting_end_time?: string;
  }[];
  student_quizes?: {subject_name?: string; quiz_start_time?: string; quiz_end_time?: string}[];
  amount?: number | string;
  count?: number;
  button?: string;
};

export type DashboardAlerts = {alert_array?: DashboardAlert[]};

/** `datetime` begins with "DD-MM-YYYY". */
export type NotificationItem = {
  summaryid: Id;
  message?: string;
  applicationname?: string;
  datetime?: string;
};

export type NotificationReply = ApiReply<{notification_array?: NotificationItem[]}>;

export type SocialConnectRecord = {
  schoolname?: string;
  schoolphoneno?: string;
  schoolemailid?: string;
  schoolwebsite?: string;
  address?: string;
  web_site?: string;
  fb_url?: string;
  twitter_url?: string;
  youtube_url?: string;
  insta_url?: string;
};

export type SocialConnectReply = ApiReply<{social_array?: SocialConnectRecord[]}>;

export type ParentDeskRecord = {phoneno?: string; emailid?: string};

export type SchoolLocation = {latitude?: number | string; longitude?: number | string};

/** What waits for the student, by feature. */
export type DashboardCounts = Record<string, number>;

/** A report that the school publishes on a page of its own. */
export type OtherReportRecord = {
  reportname?: string;
  fromdate?: string;
  uptodate?: string;
  report?: string;
};

export type OtherReportReply = ApiReply<{resultArray?: OtherReportRecord[]}>;
