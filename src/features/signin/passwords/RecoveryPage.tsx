import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import headerPicture from '@/Assets/Images/CommonIcon/screens_header_bg.png';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {LoadingModal} from '@/components/states/LoadingModal';

import {SchoolBlock} from '../login/SchoolBlock';
import {useFormInView} from '../login/useFormInView';

type Props = {
  title: string;
  navigation: {goBack: () => void};
  isBusy: boolean;
  children: ReactNode;
};

/** What the header keeps of the screen when it has shrunk. */
const shrunkHeader = 70;

/** The frame of the pages that prove who has forgotten the password. */
export const RecoveryPage = ({title, navigation, isBusy, children}: Props) => {
  const {page, form} = useFormInView(shrunkHeader);
  return (
    <>
      <CollapsibleHeaderLayout
        source={headerPicture}
        text3={title}
        onPress={() => navigation.goBack()}
        scroll={page}
      >
        <SchoolBlock />
        <View {...form} style={styles.content}>
          {children}
        </View>
      </CollapsibleHeaderLayout>
      <LoadingModal title="Loading" isModalVisible={isBusy} />
    </>
  );
};

const styles = StyleSheet.create({content: {padding: 15, paddingTop: 24, gap: 24}});
