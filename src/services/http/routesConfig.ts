/** The school server's paths. Groups, keys and paths keep the server's own letters. */
export const routesConfig = {
  // Sign-in and accounts
  auth: {
    login: '/api/mobile/login',
    familyUserSwitch: '/api/mobile/familyUserSwitch',
    forgotPassword: 'api/mobile/forgotpassword',
    verifyOtp: 'api/mobile/checkotp',
    updatePassword: 'api/mobile/updatepassword',
    refreshToken: 'api/mobile/refreshtoken',
    sibling: 'api/mobile/siblingStudentData',
    changePassword: 'api/mobile/changepassword',
    logout: 'api/mobile/logout',
  },
  school: {
    index: '/api/schools',
  },
  forgotPassword: {
    verifyUser: '/api/verifyUser',
    sendOtp: '/api/sendOtpAndVerifyMobile',
    verifyUserOtp: '/api/verifyUserOtp',
    changeUserPasswordForgot: '/api/changeUserPassword',
  },

  // Home and profile
  dashboard: {
    index: 'api/mobile/studentdashboarddata',
    attendance: 'api/mobile/studentdashboardattendance',
    timeTable: 'api/mobile/studenttimetable',
    liveClasses: 'api/mobile/studentLiveClassesDashboard',
    quiz: 'api/mobile/studentDashboardQuiz',
    events: 'api/mobile/studentEventDashboard',
    homework: 'api/mobile/studentHomeworkCountDashboard',
    alerts: 'api/mobile/studentdashboardalert',
    communication: 'api/mobile/studentcommunicationcount',
    qrCode: 'api/mobile/qrcode',
    socialConnect: 'api/mobile/socialconnect',
    parentDesk: 'api/mobile/parentdesk',
    dashboardCount: '/api/mobile/DashboardCount',
  },
  notification: {
    getNotifications: '/api/mobile/notificationhistory',
    seenNotifications: '/api/mobile/seennotification',
  },
  location: {
    index: '/api/mobile/location',
  },
  OtherReport: {
    ReportId: 'api/mobile/otherReport',
  },

  // Messages
  circular: {
    index: 'api/mobile/studentcircular',
    seeCircular: 'api/mobile/circularSeen',
    teacherCircular: 'api/employee/Circular?',
  },
  mail: {
    inbox: '/api/mobile/studentinbox',
    outbox: '/api/mobile/studentoutbox',
    compose: 'api/mobile/Compose',
    reply: 'api/mobile/ReplyTeacherCommunication',
    details: 'api/mobile/ComposeDetails',
    seeMail: 'api/mobile/MailBoxSeen',
  },
  staffmail: {
    inbox: 'api/employee/inboxservice?',
    outbox: 'api/employee/outboxservice?',
    createmessageservice: 'api/employee/createmessageservice?',
    studentList: '/api/employee/StudentService',
    replycommunication: '/api/employee/replycommunication',
    updatecommunicationstatus: '/api/employee/updatecommunicationstatus',
  },
  smshistory: {
    getSmsHistory: 'api/mobile/smshistory',
  },
  studentNews: {
    newsList: 'api/mobile/schoolNews?newsfor=1,3&limit=1',
  },
  adminMailBox: {
    adminInboxMail: '/api/admin/schoolmailbox',
    outboxmail: '/api/admin/schooloutbox',
  },

  // Attendance, timetable and calendar
  leaves: {
    deleteLeaves: '/api/mobile/deleteStudentLeave',
    getStudentLeaves: 'api/mobile/studentleaves',
    createLeave: 'api/mobile/createstudentleaves',
    attendance: 'api/mobile/studentattendance',
    attendanceStudent: 'api/mobile/studentattendance',
  },
  studentEventData: {
    index: 'api/mobile/studentEventData',
  },
  studenttimetable: {
    index: 'api/mobile/studenttimetable',
  },
  studentRfidAttendance: {
    studentRfidAttendanceList: '/api/mobile/studentRfidAttendance',
  },
  studentAttendance: {
    SubjectWiseAttendance: '/api/mobile/subjectWiseStudentAttendance',
    SubjectWiseAttendanceStudent: '/api/employee/subjectWiseStudentAttendance',
  },
  staffEventData: {
    index: 'api/employee/EmployeeCalendar',
  },
  teacherTimetable: {
    index: '/api/employee/TeacherTimeTableService',
  },

  // Homework and syllabus
  homework: {
    index: 'api/mobile/studenthomework',
    homeWorkSeen: 'api/mobile/studenthomeworkseen',
    submittedHomework: 'api/mobile/StudentSubmitHomeWorkDetails',
    submitHomework: 'api/mobile/studentsubmithomework',
  },
  syllabus: {
    studentSyllabus: 'api/mobile/studentSyllabus',
    teacherSllabus: '/api/employee/TeacherSyllabus?',
    deleteSyllabus: '/api/employee/deleteSyllabus?',
    CreateUpdateTeacherSyllabus: '/api/employee/CreateUpdateTeacherSyllabus',
  },
  teacherHomework: {
    AddHomework: '/api/employee/AddUpdateHomework',
    AddUpdateHomework: '/api/employee/AddUpdateHomework',
    getSubject: '/api/employee/getClassSubject',
    Homework: '/api/employee/homework',
    StudentHomeworkDetails: 'api/employee/studenthomeworkdetails',
    Studenthomeworksubmitdetails: 'api/employee/studenthomeworksubmitdetails',
    checkStudentHomework: 'api/employee/checkStudentHomework',
  },
  adminAPIs: {
    library: '/api/admin/libraryInfo',
    eventData: '/api/admin/Calendar',
    adminTimeTable: '/api/admin/TimeTableService',
    studentInfoSectionWise: '/api/admin/studentInfoSectionWise',
    studentInfoClassWise: '/api/admin/studentInfoClassWise',
    UserLoginInfo: '/api/admin/UserLoginInfo',
    ClassSectionwise: '/api/admin/subjectCountClassSectionwise',
    subjectHomeworkCount: '/api/admin/subjectHomeworkCount',
    homeworkInfo: '/api/admin/homeworkInfo',
  },

  // Fees and payments
  studentsaleitem: {
    index: 'api/inventory/studentwise_sale_item_data',
  },
  fees: {
    index: '/api/studentfee/feedashboard',
    installments: '/api/studentfee/feeinstallment',
    feeinstallmentwise: '/api/studentfee/feeinstallmentwise',
    receipts: '/api/studentfee/studentfeereceipts',
    payment: '/api/studentfee/initiateStudentOnlineFee',
    custompayment: '/api/studentfee/initiateStudentOnlineFee',
    feeUpdate: 'api/studentfee/onlineFeeUpdate',
    aesEncryption: 'api/studentfee/getAESEncrypt',
    aesDecryption: 'api/studentfee/getAESDecrypt',
    getSubPaisaRedirectedUrl: 'api/studentfee/getSubPaisaRedirectedUrl',
    getCitrusSecuritySignature: 'api/studentfee/getCitrusSecuritySignature',
    worldLineMerchantReq: 'api/studentfee/getWorldlineMerchantRequest',
    getFederalHashData: 'api/studentfee/getFederalHashValue',
  },
  WalletTransHistory: {
    index: '/api/mobile/ImprestAccountDetails',
  },
  paySlip: {
    index: '/api/employee/SalarySlips?',
  },
  paymentApi: {
    cashFree: '/api/studentfee/getCashFreeOrderIdDetails',
  },
  iciciPay: {
    getAESEncrypt: '/api/studentfee/getAESEncrypt',
  },
  razorPayOrder: {
    getOrderId: '/api/studentfee/getRazorPayOrderId',
  },
  FeeChallan: {
    FeeChallanDetails: 'api/mobile/feechallandetails',
  },

  // Quiz
  quiz: {
    getQuiz: 'api/mobile/quizzes',
    extendQuizTime: 'api/mobile/extendQuizTime',
    quizInstruction: 'api/mobile/quizInstruction',
    startQuiz: 'api/mobile/startQuiz',
    startGroupQuiz: 'api/mobile/startGroupQuiz',
    clearQuizAnswer: 'api/mobile/clearQuizQuestion',
    submitGroupQuiz: 'api/mobile/submitGroupQuiz',
    saveQuizAnswer: 'api/mobile/savequizanswer',
    saveConsolidatedQuiz: 'api/mobile/saveconsolidatequizanswer',
    quizResult: 'api/mobile/quizresult',
    uploadScreenshot: 'api/mobile/SQSUPLOADS3',
    uploadStudentPic: 'api/mobile/saveStudentVarificationImage',
    checkStudentVerification: 'api/mobile/CheckStudentImageVarifed',
  },
  teacherQuiz: {
    index: '/api/employee/quizzes',
  },

  // Results and progress
  result: {
    index: 'api/mobile/studentResult',
    studentPerformance: 'api/mobile/studentPerformance',
    studentSubjectPerformance: 'api/mobile/getSubjectPerformance',
    subActivity: 'api/mobile/getSubActivityDetails',
  },
  remarks: {
    remarksList: '/api/mobile/studentRemarks',
    remarksListStudentDetails: '/api/employee/studentRemarks',
    teacherRemarksList: '/api/employee/DailyRemarkServices?',
    createTeacherRemarks: '/api/employee/CreateDailyRemarkServices',
  },
  acheivements: {
    acheivementsList: '/api/mobile/studentAchievement',
    acheivementsDeatilsList: '/api/mobile/studentachivementlist',
  },
  ptm: {
    ptmList: '/api/employee/PTM',
    addPtm: '/api/employee/AddPTM',
    PTMStudentDetails: '/api/employee/PTMStudentDetails',
    UpdateStudentPTMDetails: '/api/employee/UpdateStudentPTMDetails',
  },
  studentPtm: {
    index: 'api/mobile/studentptmdetails',
  },
  markentry: {
    EnterMarksSubject: '/api/employee/EnterMarksSubject',
    EnterMarksStudentDetails: '/api/employee/EnterMarksStudentDetails?',
    termList: '/api/employee/termList?',
    SaveEnterMarks: '/api/employee/SaveEnterMarks?',
  },

  // E-learning and lesson planning
  eLearning: {
    subjects: 'api/mobile/studentlmssubject',
    chapter: 'api/mobile/studentlmssubjectchapter',
    resourceDetail: 'api/mobile/studentlmsresourcedetails',
  },
  teacherDiary: {
    getClassSubject: '/api/employee/getClassSubject',
    LMSTeacherDiaries: '/api/employee/LMSTeacherDiaries?',
    LMSTopicDetails: '/api/employee/LMSTopicDetails?',
    LMSSubTopicDetails: '/api/employee/LMSSubTopicDetails?',
    updateLMSTeacherDiaries: '/api/employee/updateLMSTeacherDiaries',
  },
  lessonPlanner: {
    LPClasses: '/api/employee/LPClasses',
    LPClassSections: '/api/employee/LPClassSections?',
    LPSubjects: '/api/employee/LPSubjects?',
    LPSubjectChapterDetails: '/api/employee/LPSubjectChapterDetails?',
  },
  econtent: {
    ElearningClasses: '/api/employee/ElearningClasses',
    ElearningSubjects: '/api/employee/ElearningSubjects?',
    ElearningChapterDetails: '/api/employee/ElearningChapterDetails',
    AddChapter: '/api/employee/AddChapter',
    ElearningTopicDetails: '/api/employee/ElearningTopicDetails',
    ElearningSubTopicDetails: '/api/employee/ElearningSubTopicDetails',
    ElearningResourceDetails: '/api/employee/ElearningResourceDetails',
    AddTopic: '/api/employee/AddTopic',
    AddSubTopic: '/api/employee/AddSubTopic',
    AddVideo: '/api/employee/AddVideo',
    AddAudio: '/api/employee/AddAudio',
    AddDocument: '/api/employee/AddDocument',
    AddWebContent: '/api/employee/AddWebContent',
  },

  // Live classes and discussion
  econnect: {
    getStudentEconnect: 'api/mobile/studentLiveClassesDashboard',
    upcommingEconnect: 'api/mobile/upcomingLiveClassesDashboard',
  },
  studentdiscussion: {
    index: 'api/mobile/StudentDiscussionList',
  },
  studentdiscussioncomment: {
    index: 'api/mobile/StudentDiscussionCommentList',
  },
  savestudentcomment: {
    index: 'api/mobile/StudentSaveDiscussionComment',
  },
  teacherEconnect: {
    econnectDetails: '/api/employee/EconnectDetails',
    econnectSubject: '/api/employee/getClassSubject',
    deleteEconnectDetails: '/api/employee/DeleteEconnect?',
    createEconnect: '/api/employee/AddEconnect',
    teacherJoinTime: '/api/employee/Econectseen',
    editEconnect: '/api/employee/AddEconnect',
    upcomingEconnectList: '/api/employee/UpcomingEconnectDetails',
  },

  // Campus services
  attender: {
    getAttenderData: 'api/mobile/StudentContactData',
  },
  infirmary: {
    getInfirmary: 'api/mobile/studentInfirmary',
  },
  library: {
    booksList: '/api/mobile/studentLibrary',
    masterData: '/api/mobile/masterData',
    resultantBooksList: '/api/mobile/searchBook',
  },
  studentMealMenus: {
    index: 'api/mobile/studentMealMenus',
  },
  studentTransport: {
    index: 'api/mobile/studentTransportData',
    StudentDetailsTransport: '/api/employee/studentTransportData',
    transportData: 'api/mobile/vehicleTracking',
  },
  teacherTransport: {
    index: 'api/employee/TransportDetails',
  },
  teacherLibrary: {
    booksList: '/api/employee/studentlibrary',
    masterData: '/api/mobile/masterData',
    resultantBooksList: '/api/employee/searchbook?',
  },
  staffMealMenus: {
    index: 'api/employee/staffMealMenus',
  },

  // Downloads, gallery and forms
  studentDownload: {
    index: 'api/mobile/downloads',
  },
  imageGallery: {
    index: 'api/mobile/imageGallery',
    staffGallery: 'api/employee/StudentImageGallary',
    adminGallery: 'api/admin/StudentImageGallary?',
  },
  feedback: {
    getFeedback: 'api/mobile/StudentFeedbackList',
    submitFeedback: 'api/mobile/UpdateStudentFeedBack',
    submittedFeedback: 'api/mobile/SubmittedStudentFeedbackList',
  },
  teacherDownload: {
    index: 'api/employee/downloads',
  },
  consentForm: {
    pendingConsentForm: '/api/mobile/pendingConsentForm',
    consentFormOtp: '/api/mobile/consentFormOtp?',
    updateConsentForm: '/api/mobile/updateConsentForm',
  },

  // Leave
  studentLeaves: {
    myclassleave: '/api/employee/myclassleave',
    updatemyclassleave: '/api/employee/updatemyclassleave',
  },
  myLeave: {
    staffLeaves: '/api/employee/staffLeaves',
    createStaffLeave: '/api/employee/createStaffLeave',
    staffLeaveBalance: '/api/employee/staffLeaveBalance',
    deleteStaffLeave: '/api/employee/deleteStaffLeave',
    staffTeamLeaves: '/api/employee/staffTeamLeaves',
    approveStaffLeaves: '/api/employee/approveStaffLeaves',
  },
  leaveRecord: {
    adminAllStaffLeaveRecord: '/api/admin/AllStaffLeaveRecord',
  },

  // Attendance marking
  attendance: {
    DayWiseAttendanceCount: '/api/employee/DayWiseAttendanceCount?',
    SubjectWiseAttendanceCount: '/api/employee/SubjectWiseAttendanceCount?',
    GroupWiseSubjectAttendanceCount: '/api/employee/GroupWiseSubjectAttendanceCount?',
    StudentList: '/api/employee/mobattendanceservice?',
    CreateDailyAttendance: '/api/employee/createdailyattendance',
    GetPeriodWiseStudent: '/api/employee/getPeriodwiseStudent?',
    GetClassSubjets: '/api/employee/getClassSubject',
    updateAtendanceforGroupAndSubject: '/api/employee/updatePeriodwiseStudent',
  },
  attendanceAccess: {
    index: '/api/employee/AttendanceViewAccessDetails?',
  },
  staffMyAttendance: {
    index: '/api/employee/EmployeeAttendance',
    staffMarkAttendance: '/api/employee/staffImageBiomatricPunchService',
  },
  hostelDetails: {
    hostelAttendanceRecord: '/api/admin/hostelInfo',
  },
  hostelStudentDetails: {
    hostelStudentDetailsData: '/api/admin/hostelStudentData',
  },
  hostelAttendance: {
    updateStudentRecords: '/api/admin/updateHostelStudentAttendance',
    hostelStudentStatusCount: '/api/admin/hostelStudentAttendanceData',
  },
  adminStaffAttendance: {
    staffAttendanceList: '/api/admin/employeeAttendanceService?',
  },

  // Staff work tools
  teacherInspection: {
    index: '/api/employee/teacherobservation',
    createInspection: '/api/employee/AddStaffDailyInspection',
  },
  complaint: {
    complaintList: '/api/employee/complaintRegister',
    complaintMasterData: '/api/employee/complaintmasterdata',
    complaintCategory: '/api/employee/ComplaintCategory',
    buildingInformation: '/api/employee/BuildingInformation',
    complaintCreate: '/api/employee/UpdateComplaintRegister',
    complaintEdit: '/api/employee/UpdateComplaintRegister?',
    deleteComplaint: '/api/employee/DeleteComplaintRegister',
  },
  requisition: {
    requisitionList: '/api/employee/Inventory_Approval_Requisitions',
    Requisition_Items: '/api/employee/Requisition_Items',
    Update_Approval_Requisitions: '/api/employee/Update_Approval_Requisitions',
  },
  myDay: {
    LeadTravels: '/api/employee/LeadTravels',
    LeadSearch: '/api/employee/LeadSearch',
    AddLeadTravel: '/api/employee/AddLeadTravel',
    UpdateLeadTravel: '/api/employee/UpdateLeadTravel',
  },
  myTask: {
    MyAdhocTasks: '/api/employee/MyAdhocTasks?',
    AssignedAdhocTasks: '/api/employee/AssignedAdhocTasks?',
    UpdateMyAdhocTask: '/api/employee/UpdateMyAdhocTask',
  },

  // Class and visitor records
  meetingremarks: {
    visitorMeetingRemarks: '/api/employee/VisitorMeetingRemarks',
    updateVisitorMeetingStatus: '/api/employee/UpdateVisitorMeetingStatus',
    updateVisitorMeetingRemarks: '/api/employee/UpdateVisitorMeetingRemarks',
  },
  teacherStudentDetails: {
    index: '/api/employee/SectionWiseCountDetails',
    classList: '/api/employee/ManagementStudentService',
    updateProfileImage: '/api/employee/UpdateStudentImage',
  },
  myStudent: {
    studentList: '/api/employee/StudentService',
    updateProfileImage: '/api/employee/UpdateStudentImage',
  },
  studentLocation: {
    studentList: '/api/employee/StudentService',
    updateLocation: '/api/employee/UpdateAddressDetail',
  },

  // Administrator dashboards
  visitorsInfo: {
    visitorsInfoDetails: '/api/admin/visitorsInfo',
  },
  staffDetails: {
    adminstaffInfoDetails: '/api/admin/employeeInfo',
  },
  adminFeeMode: {
    todayfee: '/api/admin/todayfee',
    feeReport: '/api/admin/MobileFeeSummaryReport',
  },
  adminStudentAttendance: {
    studentAttendanceCount: '/api/admin/schoolAttendanceService',
  },

  // Kept for the server's sake: nothing asks for these
  teacherAchivement: {
    index: '/api/employee/StudentAchivement',
    uploadAchivement: '/api/employee/uploadAchivement',
    studentList: '/api/employee/StudentService',
  },
  employeeDashboard: {
    employeeDashboardData: 'api/employee/EmployeeDashboardData',
    employeeMasterData: 'api/employee/EmployeeMasterData',
    TodayDashboardLiveClasses: 'api/employee/TodayDashboardLiveClasses',
    TodayTeacherTimeTableService: 'api/employee/TodayTeacherTimeTableService?',
    DashboardCommunication: 'api/employee/DashboardCommunication',
  },
  libraryInfo: {
    libraryBookCount: '/api/admin/libraryInfo',
  },
  infoDetails: {
    userLoginInfoDetails: '/api/admin/UserLoginInfo',
  },
} as const;
