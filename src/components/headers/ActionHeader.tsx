import {useState} from 'react';
import {StyleSheet, Text, View, type StyleProp, type ViewStyle} from 'react-native';

import backIcon from '@/Assets/Images/Back-Button.png';
import downloadIcon from '@/Assets/Images/DownloadHeader.png';
import filterIcon from '@/Assets/Images/FilterHeader.png';
import searchIcon from '@/Assets/Images/SearchHeader.png';
import shareIcon from '@/Assets/Images/shareIcon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {mostGrowth, wpx} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {BarSearchField} from './BarSearchField';

export type ActionHeaderProps = {
  heading?: string;
  /** without it the bar has no way back */
  navigation?: {goBack: () => void};
  /** a switch: shows the search icon that opens the field in the bar */
  onSearch?: boolean;
  value?: string;
  onChangeText?: (text: string) => void;
  /** the user closed the search: clear its text and its results */
  closeSearch?: () => void;
  /** shows a search icon that opens a page of its own */
  onNavigateSearch?: () => void;
  onFilterPress?: () => void;
  hideFilter?: boolean;
  onDownloadPress?: () => void;
  onSharePress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The dark bar of most screens: way back, title, actions, and a search field in their place. */
export const ActionHeader = ({heading, navigation, style, ...props}: ActionHeaderProps) => {
  const [isSearching, setIsSearching] = useState(false);
  if (isSearching) {
    const close = () => {
      setIsSearching(false);
      props.closeSearch?.();
    };
    return (
      <View style={[styles.bar, style]}>
        <BarSearchField value={props.value} onChangeText={props.onChangeText} onClose={close} />
      </View>
    );
  }
  const goBack = () => navigation?.goBack();
  const actions = [
    {name: 'Search', source: searchIcon, onPress: props.onSearch && (() => setIsSearching(true))},
    {name: 'Open search', source: searchIcon, onPress: props.onNavigateSearch},
    {name: 'Filter', source: filterIcon, onPress: !props.hideFilter && props.onFilterPress},
    {
      name: 'Download',
      source: downloadIcon,
      onPress: props.onDownloadPress,
      tintColor: Colors.white,
    },
    {name: 'Share', source: shareIcon, onPress: props.onSharePress},
  ];
  return (
    <View style={[styles.bar, styles.row, style]}>
      {navigation && <PictureButton name="Back" source={backIcon} size={26} onPress={goBack} />}
      {heading ? (
        <Text
          accessibilityRole="header"
          numberOfLines={1}
          maxFontSizeMultiplier={mostGrowth}
          onPress={navigation && goBack}
          style={[styles.heading, navigation && styles.besideArrow]}
        >
          {heading}
        </Text>
      ) : (
        <View style={styles.free} />
      )}
      {actions.map(
        ({onPress, ...action}) =>
          onPress && <PictureButton key={action.name} {...action} size={26} onPress={onPress} />,
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {width: '100%', height: 60, justifyContent: 'center', backgroundColor: Colors.darkBlue},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingHorizontal: wpx(18),
    gap: wpx(16),
  },
  free: {flex: 1},
  // only the words lead back, not the free room beside them
  heading: {...texts.title, flexShrink: 1, marginRight: 'auto', color: Colors.white},
  besideArrow: {marginLeft: wpx(-6)},
});
