import noLeaves from '@/Assets/Images/leaveNoDataFound.png';

/** Stands in a history without requests, under its counts. */
export const noRequests = {
  imgSource: noLeaves,
  heading: 'NO LEAVE REQUESTS!',
  subheading: 'your applied leave status will appear here.',
  searchNotFoundPageStyle: {minHeight: 480},
};
