import type {ReactNode} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';

import footPicture from '@/Assets/Images/VehicleTrackingImages/VechicleFooter.png';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {SampleNote} from '@/components/states/SampleNote';
import {globalStyles} from '@/styling/shared';

type Props = {title: string; navigation: {goBack: () => void}; children: ReactNode};

/** The page of all screens that are to look up vehicles. The school tells them nothing yet. */
export const TrackingPage = ({title, navigation, children}: Props) => (
  <View style={globalStyles.page}>
    <HeaderWithOutIcon text3={title} onPress={navigation.goBack} />
    <SampleNote>Vehicles can’t be looked up yet.</SampleNote>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    <Image source={footPicture} resizeMode="cover" style={styles.foot} />
  </View>
);

const styles = StyleSheet.create({
  content: {gap: 24, paddingVertical: 24, paddingHorizontal: 16},
  foot: {width: '100%', height: 120},
});
