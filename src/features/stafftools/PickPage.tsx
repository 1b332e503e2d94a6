import type {ReactNode} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import nothingFound from '@/Assets/Images/CommonIcon/myday_not_found.png';
import {HeaderBar} from '@/components/headers/HeaderBar';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import type {Choice} from '@/contract/common';
import type {Failure} from '@/lib/failureText';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  title?: string;
  onBack: () => void;
  /** the search field, if there is one */
  children?: ReactNode;
  choices?: readonly Choice[];
  /** what the choices answer to: the list begins at the top for another text */
  sought?: string;
  onChoose: (choice: Choice) => void;
  noneFound: string;
  failure?: Failure;
  reload?: BodyStateProps['reload'];
};

/** A page to choose one of many names from: numbered rows under a search field. */
export const PickPage = ({
  title,
  onBack,
  children,
  choices,
  onChoose,
  noneFound,
  ...list
}: Props) => (
  <View style={globalStyles.page}>
    <HeaderBar source={backIcon} onPress={onBack}>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </HeaderBar>
    {children && <View style={styles.search}>{children}</View>}
    <ListBody
      {...list}
      rows={choices}
      renderRow={(choice, place) => (
        <Pressable
          accessibilityRole="button"
          onPress={() => onChoose(choice)}
          style={({pressed}) => [styles.row, pressed && styles.pressed]}
        >
          <Text style={texts.body}>
            {place + 1}. {choice.name}
          </Text>
        </Pressable>
      )}
      keyboardShouldPersistTaps="handled"
      empty={{icon: nothingFound, message: noneFound}}
    />
  </View>
);

const styles = StyleSheet.create({
  title: {...texts.heading, flex: 1, marginLeft: 12, color: Colors.white},
  search: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16},
  row: {
    justifyContent: 'center',
    minHeight: 52,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: Colors.line,
  },
  pressed: {backgroundColor: Colors.tint},
});
