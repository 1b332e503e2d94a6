import type {ReactNode} from 'react';
import {View} from 'react-native';

import closeIcon from '@/Assets/Images/cancel-white.png';
import searchIcon from '@/Assets/Images/search.png';
import {Colors} from '@/styling/variables';

import {HeaderBar} from './HeaderBar';
import {HeaderSearchInput} from './HeaderSearchInput';

type Props = {
  inputKey?: string;
  setInputKey?: (text: string) => void;
  onCrossClick?: () => void;
  autoFocus?: boolean;
  /** the results */
  children?: ReactNode;
};

/** A search page: the field in the bar, the results below it. */
export const SearchFrame = ({inputKey, setInputKey, onCrossClick, autoFocus, children}: Props) => (
  <View style={{flex: 1, backgroundColor: Colors.white}}>
    <HeaderBar source={closeIcon} name="Close search" onPress={onCrossClick}>
      <HeaderSearchInput
        placeholder="Search here"
        inputKey={inputKey}
        onChange={setInputKey}
        autoFocus={autoFocus}
        isRightIconActive
        rightIconSource={searchIcon}
      />
    </HeaderBar>
    {children}
  </View>
);
