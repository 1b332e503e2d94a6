import noHomework from '@/Assets/Images/homeworkNoDataFound.png';
import type {EmptyStateProps} from '@/components/states/SearchNotFoundView';

const allDone = {
  heading: 'Yay! No homework for you!',
  subheading: 'Come back later to find homework assigned to you.',
};
const noMatch = {
  heading: 'No homework found!',
  subheading: 'There is no homework matching your filter.',
};

/** A list without homework, because there is none or because a filter hides it. */
export const emptyHomework = (isFiltered: boolean): EmptyStateProps => ({
  imgSource: noHomework,
  ...(isFiltered ? noMatch : allDone),
  searchNotFoundPageStyle: {flexGrow: 1, minHeight: 0},
});
