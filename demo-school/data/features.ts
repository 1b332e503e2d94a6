/*
 * Puts together the menu of features for one school. `featuresOf` has `everything` build the full
 * set anew, looks up the school's deviations in `changes` by its slug, and applies them to the
 * five lists of entries. The links to the school's own pages pass through as they are.
 */
import type {applicationArray, applicationEntry, linkEntry} from '../../src/contract/home';
import type {Sent} from '../../src/contract/kinds';

type ApplicationArray = Sent<typeof applicationArray>;
type ApplicationEntry = Sent<typeof applicationEntry>;
type LinkEntry = Sent<typeof linkEntry>;

/**
 * The ids keep the order in which they are written. `hidden` comes in both forms, the text '0' for
 * the first, fourth and seventh entry and the number 0 for the others. The text is truthy in
 * JavaScript, so a reader must compare the value.
 */
const entries = (titles: Record<string, string>): ApplicationEntry[] =>
  Object.entries(titles).map(([app_id, application_name], index) => ({
    app_id,
    application_name,
    hidden: index % 3 ? 0 : '0',
  }));

/** The school's own pages among the features; each shows on one phone platform. */
const links = (group: string, icon_shortname: string, icon_label: string, page: string) =>
  ['Android', 'Iphone'].map((app_type_name): LinkEntry => ({
    icon_shortname,
    icon_label,
    app_type_name,
    application_group_name: group,
    url: page,
    hidden: 0,
  }));

const everything = (
  page: (name: string) => string,
): {
  /**
   * Makes every group of the contract required and not null. A group left out here is a compile
   * error, and `featuresOf` can use each one without a check.
   */
  [Name in keyof ApplicationArray]-?: NonNullable<ApplicationArray[Name]>;
} => ({
  Academics: entries({
    homework: 'Homework',
    attendance: 'Attendance',
    timetable: 'Time Table',
    syllabus: 'Syllabus',
    results: 'Results',
    student_performance: 'Performance',
    remarks: 'Remarks',
    achievements: 'Achievements',
  }),
  Communication: entries({
    circulars: 'Circulars',
    mail_box: 'Mail Box',
    school_news: 'School News',
    event_calender: 'Calendar',
    student_leaves: 'Apply Leave',
    image_gallary: 'Image Gallery',
    sms_history: 'SMS History',
    oa: 'Other Apps',
  }),
  Digital_Learning: entries({
    econnect: 'E-Connect',
    elearning: 'E-Learning',
    quiz: 'Quiz',
    discussion: 'Discussion',
  }),
  Parent_Desk: entries({
    fee: 'Fees',
    feechallan: 'Fee Challan',
    imprest_account: 'Wallet',
    student_salesItem: 'School Shop',
    consent_form: 'Consent Form',
    student_feedback: 'Feedback',
    infirmary_visits: 'Infirmary',
    attender: 'Attender Card',
  }),
  other: entries({
    transport: 'Transport',
    library: 'Library',
    meal_menu: 'Meal Menu',
    downloads: 'Downloads',
    onlinereport: 'Other Reports',
    rfid_attendance: 'Gate Punches',
  }),
  other_app_integration: [
    ...links('Communications', 'AL', 'Alumni', page('alumni-association')),
    ...links('Others', 'UF', 'Uniform', page('uniform-and-books')),
  ],
});

/**
 * All three refer to an entry by its `app_id`. `without` removes the entry, whereas `hidden` keeps
 * it in the list and marks it with 1. An id that matches no entry has no effect.
 */
type Changes = {titles?: Record<string, string>; without?: string[]; hidden?: string[]};

/** Some schools name a feature their own way or hide one, and one school does without many. */
const changes: Record<string, Changes> = {
  'riverside-baner': {titles: {circulars: 'Notices', mail_box: 'Messages', homework: 'Home Tasks'}},
  'riverside-wakad': {
    without:
      'oa discussion quiz elearning imprest_account student_salesItem feechallan attender infirmary_visits meal_menu rfid_attendance onlinereport'.split(
        ' ',
      ),
  },
  'ashoka-aliganj': {
    titles: {school_news: 'Vidyapeeth Times', fee: 'Fee Payment'},
    hidden: ['oa', 'feechallan'],
  },
};

/** The features that a school enables; `page` gives the address of one of its web pages. */
export const featuresOf = (slug: string, page: (name: string) => string): ApplicationArray => {
  // A slug without changes falls back to empty defaults and so gets the full set under the usual
  // titles.
  const {titles = {}, without = [], hidden = []} = changes[slug] ?? {};
  const all = everything(page);
  // Entries got their form of `hidden` in the full list, so removing some does not alter the rest.
  // For 'riverside-wakad' only `econnect` is left of Digital_Learning. For 'ashoka-aliganj' `fee`
  // is renamed and keeps its '0', while `feechallan` turns from 0 to 1.
  const own = (list: ApplicationEntry[]) =>
    list
      .filter(({app_id}) => !without.includes(app_id))
      .map(entry => ({
        ...entry,
        application_name: titles[entry.app_id] ?? entry.application_name,
        hidden: hidden.includes(entry.app_id) ? 1 : entry.hidden,
      }));
  // Links have no `app_id`, so `own` could not match them. Two pages on two platforms make four
  // rows.
  return {
    Academics: own(all.Academics),
    Communication: own(all.Communication),
    Digital_Learning: own(all.Digital_Learning),
    Parent_Desk: own(all.Parent_Desk),
    other: own(all.other),
    other_app_integration: all.other_app_integration,
  };
};
