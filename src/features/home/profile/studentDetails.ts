import type {ImageSourcePropType} from 'react-native';

import addressIcon from '@/Assets/Images/StudentDetail/addressIcon.png';
import parentIcon from '@/Assets/Images/StudentDetail/parentDetailsIcon.png';
import studentIcon from '@/Assets/Images/StudentDetail/studentDetailImage.png';
import type {DashboardData} from '@/contract/home';

type Detail = {label: string; value?: string; isWide?: boolean};
export type DetailSection = {title: string; icon: ImageSourcePropType; details: Detail[]};

/** The student's particulars as the school wrote them. */
export const detailSections = (student: DashboardData | null): DetailSection[] => {
  const {academic_obj, parent_obj, address_obj, ...own}: Partial<DashboardData> = student ?? {};
  return [
    {
      title: 'Student Details',
      icon: studentIcon,
      details: [
        {label: 'Date Of Admission', value: academic_obj?.doa},
        {label: 'Date Of Birth', value: academic_obj?.dob},
        {label: 'Mobile Number', value: own.mobileno},
        {label: 'Email', value: own.emailid},
        {label: 'House', value: own.house},
        {label: 'Blood Group', value: academic_obj?.bloodgroup},
        ...(own.hide_class_teacher_name
          ? []
          : [{label: 'Class Teacher', value: own.class_teacher_name}]),
        ...(own.hide_class_teacher_mobile_no
          ? []
          : [{label: 'Teacher Mobile', value: own.class_teacher_phone}]),
      ],
    },
    {
      title: 'Parent Details',
      icon: parentIcon,
      details: [
        {label: 'Father Name', value: parent_obj?.fathername},
        {label: 'Mobile Number', value: parent_obj?.fatherphoneno},
        {label: 'Email Id', value: parent_obj?.fatheremailid, isWide: true},
        {label: 'Mother Name', value: parent_obj?.mothername},
        {label: 'Mobile Number', value: parent_obj?.motherphoneno},
        {label: 'Email Id', value: parent_obj?.motheremailid || 'NA', isWide: true},
      ],
    },
    {
      title: 'Address',
      icon: addressIcon,
      details: [
        {label: 'Correspondence Address', value: address_obj?.corr_address || 'N/A', isWide: true},
        {label: 'Permanent Address', value: address_obj?.home_address || 'NA', isWide: true},
      ],
    },
  ];
};
