import {useWindowDimensions} from 'react-native';

/** Whether the user's letters are so large that what stands side by side has to stand below one another. */
export const useLargeLetters = () => useWindowDimensions().fontScale > 1.2;
