import {academicSession} from './common';
import {amount, id, list, map, nonZero, number, record, reply, text, type Of} from './kinds';

/** One feature that the school enables; it shows while `hidden` equals 0 by value. */
export const applicationEntry = record(
  {
    hidden: nonZero,
    /** set on a recorded tap: the student who tapped */
    currentUserId: id,
    icon_shortname: text,
    icon_label: text,
    url: text,
  },
  {app_id: text, application_name: text},
);
export interface ApplicationEntry extends Of<typeof applicationEntry> {}

/** An address of the school's own among the features, shown on one phone platform. */
export const linkEntry = record(
  {
    icon_label: text,
    app_type_name: text,
    application_group_name: text,
    url: text,
    hidden: nonZero,
  },
  {icon_shortname: text},
);
export interface LinkEntry extends Of<typeof linkEntry> {}

const entries = list(applicationEntry);
export const applicationArray = record({
  Academics: entries,
  Communication: entries,
  Digital_Learning: entries,
  Parent_Desk: entries,
  other: entries,
  other_app_integration: list(linkEntry),
});
export interface ApplicationArray extends Of<typeof applicationArray> {}

/** A child of a parent account. */
export const familyMember = record(
  {
    studentname: text,
    classname: text,
    sectionname: text,
    /** the gate and some gateways get it as it came */
    enrollmentno: id,
    mobileno: text,
    studentimage: text,
  },
  {studentid: id},
);
export interface FamilyMember extends Of<typeof familyMember> {}

/** The signed-in student's record, from which every student screen takes its ids. */
export const dashboardData = record(
  {
    ...familyMember.fields,
    studentprofileid: id,
    academicyearid: id,
    academicyear_array: list(academicSession),
    classid: id,
    sectionid: id,
    emailid: text,
    pincode: text,
    house: text,
    class_teacher_name: text,
    class_teacher_phone: text,
    hide_class_teacher_name: nonZero,
    hide_class_teacher_mobile_no: nonZero,
    academic_obj: record({
      rollno: id,
      doa: text,
      dob: text,
      gender: text,
      religion: text,
      bloodgroup: text,
      nationality: text,
    }),
    parent_obj: record({
      fathername: text,
      fatherphoneno: text,
      fatheremailid: text,
      mothername: text,
      motherphoneno: text,
      motheremailid: text,
    }),
    address_obj: record({home_address: text, corr_address: text}),
    application_array: applicationArray,
    family_array: list(familyMember),
  },
  familyMember.always,
);
export interface DashboardData extends Of<typeof dashboardData> {}

export const dashboardDataReply = reply(dashboardData);
export interface DashboardDataReply extends Of<typeof dashboardDataReply> {}

/** `type` is "live_class", "live_quiz", "fee" or "book" in any case; times are "hh:mm". */
export const dashboardAlert = record(
  {
    student_live_classes: list(
      record({subjectName: text, meeting_start_time: text, meeting_end_time: text}),
    ),
    student_quizes: list(record({subject_name: text, quiz_start_time: text, quiz_end_time: text})),
    amount,
    count: amount,
    button: text,
  },
  {type: text},
);
export interface DashboardAlert extends Of<typeof dashboardAlert> {}

export const dashboardAlerts = record({alert_array: list(dashboardAlert)});
export interface DashboardAlerts extends Of<typeof dashboardAlerts> {}

/** `datetime` begins with "DD-MM-YYYY". */
export const notificationItem = record(
  {message: text, applicationname: text, datetime: text},
  {summaryid: id},
);
export interface NotificationItem extends Of<typeof notificationItem> {}

export const notificationReply = reply(record({notification_array: list(notificationItem)}));
export interface NotificationReply extends Of<typeof notificationReply> {}

export const socialConnectRecord = record({
  schoolname: text,
  schoolphoneno: text,
  schoolemailid: text,
  schoolwebsite: text,
  address: text,
  web_site: text,
  fb_url: text,
  twitter_url: text,
  youtube_url: text,
  insta_url: text,
});
export interface SocialConnectRecord extends Of<typeof socialConnectRecord> {}

export const socialConnectReply = reply(record({social_array: list(socialConnectRecord)}));
export interface SocialConnectReply extends Of<typeof socialConnectReply> {}

export const parentDeskRecord = record({phoneno: text, emailid: text});
export interface ParentDeskRecord extends Of<typeof parentDeskRecord> {}

export const schoolLocation = record({latitude: amount, longitude: amount});
export interface SchoolLocation extends Of<typeof schoolLocation> {}

/** What waits for the student, by feature. */
export const dashboardCounts = map(number);
export type DashboardCounts = Of<typeof dashboardCounts>;

/** A report that the school publishes on a page of its own. */
export const otherReportRecord = record({
  reportname: text,
  fromdate: text,
  uptodate: text,
  report: text,
});
export interface OtherReportRecord extends Of<typeof otherReportRecord> {}

export const otherReportReply = reply(record({resultArray: list(otherReportRecord)}));
export interface OtherReportReply extends Of<typeof otherReportReply> {}
