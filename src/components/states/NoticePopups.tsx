import {ActivityIndicator, Text} from 'react-native';

import {shade} from '@/styling/schoolColour';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {CoveringPanel} from './CoveringPanel';

const spinnerColour = shade('#0190c8');

/** `LoadingModal` with a plain spinner. */
export const ShowProgressBar = ({
  isLoaderShow,
  message,
}: {
  isLoaderShow?: boolean;
  message: string;
}) => (
  <CoveringPanel role="progressbar" title={message} isModalVisible={isLoaderShow}>
    <ActivityIndicator size="large" color={spinnerColour} />
  </CoveringPanel>
);

/** An alert that stands for as long as its owner renders it. */
export const CustomAlertPopup = ({message}: {message: string}) => (
  <CoveringPanel role="alert" title={message} isModalVisible>
    <Text style={{fontFamily: FontFamily.pfBold, fontSize: FontSize.large, color: Colors.black}}>
      !! Alert !!
    </Text>
  </CoveringPanel>
);
