import notFound from '@/Assets/Images/illustration-404.png';
import noInternet from '@/Assets/Images/illustration-no-internet.png';
import wentWrong from '@/Assets/Images/illustration-something-went-wrong.png';

import type {Message} from './IllustrationMessage';

/** What a whole page says when it has nothing else to show. */
export const messages = {
  missing: {
    imgSource: notFound,
    heading: 'Oops!!',
    subheading: "This page doesn't exist or unavailable.",
    buttonTitle: 'Back to home',
  },
  offline: {
    imgSource: noInternet,
    heading: 'Whoops!!',
    subheading: 'Slow or no internet connection. Please check your internet settings',
    buttonTitle: 'Try Again',
  },
  failed: {
    imgSource: wentWrong,
    heading: 'Something went wrong',
    subheading: 'There was an unexpected error.',
    buttonTitle: 'Try Again',
  },
} satisfies Record<string, Message>;
