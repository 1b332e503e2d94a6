import type {ImageSourcePropType} from 'react-native';

import type {PlainRoute} from '@/navigation/params';

export type SectionName =
  'academics' | 'communication' | 'digitalLearning' | 'parentCorner' | 'others';

export type Feature = {
  /** the dashboard section that shows and opens it */
  section: SectionName;
  /** without a route the tile opens the companion app's page in the store */
  route?: PlainRoute;
  picture: ImageSourcePropType;
  recentPicture: ImageSourcePropType;
  /** where the feature search shows another picture */
  searchPicture?: ImageSourcePropType;
  /** features without a card picture are unknown to the `Search` screen */
  cardPicture?: ImageSourcePropType;
  cardRoute?: PlainRoute;
};

/** Every feature that a school can enable, by its `app_id`. */
export const featureTable: Record<string, Feature> = {
  achievements: {
    section: 'academics',
    route: 'AchivementList',
    picture: require('@/Assets/Images/DashboardIcon/Academics/Achievement.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Achievement.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/academic/achievement.png'),
  },
  attendance: {
    section: 'academics',
    route: 'Attendance',
    picture: require('@/Assets/Images/DashboardIcon/Academics/Attendance.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Attendance.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/academic/attendance.png'),
  },
  homework: {
    section: 'academics',
    route: 'HomeworkMainScreen',
    picture: require('@/Assets/Images/DashboardIcon/Academics/Homework.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Homework.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/academic/homework.png'),
  },
  student_performance: {
    section: 'academics',
    route: 'Performance',
    picture: require('@/Assets/Images/DashboardIcon/Academics/Performance.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Performance.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/academic/performance.png'),
    cardRoute: 'Dashboard',
  },
  results: {
    section: 'academics',
    route: 'ResultScreen',
    picture: require('@/Assets/Images/DashboardIcon/Results/Results.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Results.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/academic/results.png'),
  },
  remarks: {
    section: 'academics',
    route: 'RemarkScreen',
    picture: require('@/Assets/Images/DashboardIcon/Academics/Remarks.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/remark.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/academic/remarks.png'),
  },
  syllabus: {
    section: 'academics',
    route: 'Syllbus',
    picture: require('@/Assets/Images/DashboardIcon/Academics/syllabus123.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Syllabus.png'),
    searchPicture: require('@/Assets/Images/DashboardIcon/Academics/SyllabusIcon.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/academic/syllabus.png'),
  },
  timetable: {
    section: 'academics',
    route: 'TimeTable',
    picture: require('@/Assets/Images/DashboardIcon/Academics/TimeTable.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/TimeTable1.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/academic/timetable.png'),
  },
  student_leaves: {
    section: 'communication',
    route: 'LeaveMainScreen',
    picture: require('@/Assets/Images/DashboardIcon/Communication/ApplyLeave.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/ApplyLeave.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/communication/apply-leaves.png'),
  },
  event_calender: {
    section: 'communication',
    route: 'CalendarView',
    picture: require('@/Assets/Images/DashboardIcon/Communication/Calendar.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Calendar.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/communication/calendar.png'),
  },
  circulars: {
    section: 'communication',
    route: 'CircularListing',
    picture: require('@/Assets/Images/DashboardIcon/Communication/Circular.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Circulars.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/communication/circular.png'),
  },
  image_gallary: {
    section: 'communication',
    route: 'GalleryMainScreen',
    picture: require('@/Assets/Images/DashboardIcon/Communication/ImageGallery.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/ImageGallery.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/communication/image-gallery.png'),
  },
  mail_box: {
    section: 'communication',
    route: 'MailBox',
    picture: require('@/Assets/Images/DashboardIcon/Communication/MailBox.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/MailBox.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/communication/mail-box.png'),
  },
  school_news: {
    section: 'communication',
    route: 'NewsList',
    picture: require('@/Assets/Images/DashboardIcon/Communication/News.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/News.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/communication/news.png'),
  },
  sms_history: {
    section: 'communication',
    route: 'SMS_History',
    picture: require('@/Assets/Images/DashboardIcon/Communication/SMSHistory.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/SMSHistory.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/communication/sms-history.png'),
  },
  oa: {
    section: 'communication',
    picture: require('@/Assets/Images/DashboardIcon/Communication/OtherApps.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/OtherApps.png'),
  },
  discussion: {
    section: 'digitalLearning',
    route: 'DIscussionList',
    picture: require('@/Assets/Images/DashboardIcon/Discussion.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Discussion.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/digital-learning/discussion.png'),
  },
  econnect: {
    section: 'digitalLearning',
    route: 'Econnect',
    picture: require('@/Assets/Images/DashboardIcon/E-Connect.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/E-Connect.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/digital-learning/e-connect.png'),
  },
  elearning: {
    section: 'digitalLearning',
    route: 'ELearningMainScreen',
    picture: require('@/Assets/Images/DashboardIcon/E-Learning.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/elearning.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/digital-learning/e-learning.png'),
  },
  quiz: {
    section: 'digitalLearning',
    route: 'QuizMainScreen',
    picture: require('@/Assets/Images/DashboardIcon/Quiz.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Quiz.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/digital-learning/quiz.png'),
  },
  attender: {
    section: 'parentCorner',
    route: 'Attender',
    picture: require('@/Assets/Images/DashboardIcon/ParentCorner/Attender.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Attender.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/parent-desk/attender.png'),
  },
  consent_form: {
    section: 'parentCorner',
    route: 'ConsentForm',
    picture: require('@/Assets/Images/DashboardIcon/ParentCorner/ConsentForm.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/ConsentForm.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/parent-desk/consent-form.png'),
  },
  student_feedback: {
    section: 'parentCorner',
    route: 'FeedbackMainScreen',
    picture: require('@/Assets/Images/DashboardIcon/ParentCorner/Feedback.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Feedback.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/parent-desk/feedback.png'),
  },
  fee: {
    section: 'parentCorner',
    route: 'FeeMainScreen',
    picture: require('@/Assets/Images/DashboardIcon/ParentCorner/Fees.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Fees.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/parent-desk/fees.png'),
  },
  imprest_account: {
    section: 'parentCorner',
    route: 'Wallet',
    picture: require('@/Assets/Images/DashboardIcon/ParentCorner/ImprestAccount.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/ImprestAccount.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/parent-desk/wallet.png'),
  },
  infirmary_visits: {
    section: 'parentCorner',
    route: 'Infirmary',
    picture: require('@/Assets/Images/DashboardIcon/ParentCorner/Infirmary.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Infirmary.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/parent-desk/infirmary.png'),
  },
  student_salesItem: {
    section: 'parentCorner',
    route: 'SaleItem',
    picture: require('@/Assets/Images/DashboardIcon/ParentCorner/SaleItem.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/SaleItem.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/parent-desk/sale-item.png'),
  },
  feechallan: {
    section: 'parentCorner',
    route: 'FeeChallan',
    picture: require('@/Assets/Images/DashboardIcon/FeeChallan.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/FeeChallan.png'),
  },
  downloads: {
    section: 'others',
    route: 'Download',
    picture: require('@/Assets/Images/DashboardIcon/Others/Downloads.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Downloads.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/others/downloads.png'),
  },
  transport: {
    section: 'others',
    route: 'Transport',
    picture: require('@/Assets/Images/DashboardIcon/Others/Transport.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Transport.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/others/transport.png'),
  },
  meal_menu: {
    section: 'others',
    route: 'MealMenu',
    picture: require('@/Assets/Images/DashboardIcon/Others/MealMenu.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/MealMenu.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/others/meal-menu.png'),
  },
  library: {
    section: 'others',
    route: 'Library',
    picture: require('@/Assets/Images/DashboardIcon/Others/Library.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/Library.png'),
    cardPicture: require('@/Assets/Images/services-icon/theme-blue/others/library.png'),
  },
  onlinereport: {
    section: 'others',
    route: 'OtherReports',
    picture: require('@/Assets/Images/DashboardIcon/Others/OtherReports.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/OtherReports.png'),
  },
  rfid_attendance: {
    section: 'others',
    route: 'Rfid',
    picture: require('@/Assets/Images/DashboardIcon/Others/RFID.png'),
    recentPicture: require('@/Assets/Images/DashboardIcon/RecentViewIcon/RFID.png'),
  },
};
