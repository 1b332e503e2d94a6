import type {ReactNode} from 'react';
import {useWindowDimensions} from 'react-native';
import {SafeAreaFrameContext, SafeAreaInsetsContext} from 'react-native-safe-area-context';

const noInsets = {top: 0, right: 0, bottom: 0, left: 0};

/** Nothing covers a page in a browser. The standard provider would measure it before it first stands. */
export const SafeArea = ({children}: {children: ReactNode}) => {
  const {width, height} = useWindowDimensions();
  return (
    <SafeAreaFrameContext.Provider value={{x: 0, y: 0, width, height}}>
      <SafeAreaInsetsContext.Provider value={noInsets}>{children}</SafeAreaInsetsContext.Provider>
    </SafeAreaFrameContext.Provider>
  );
};
