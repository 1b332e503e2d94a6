/*
 * The picture and texts for a directory that holds no sections.
 */
import picture from '@/Assets/Images/StudentDetail/StudentDetailsEmptyState.png';

export const noStudents = {
  imgSource: picture,
  heading: 'Yay! No Student Details for you!',
  subheading: 'Come back later to find student assigned to you.',
};
