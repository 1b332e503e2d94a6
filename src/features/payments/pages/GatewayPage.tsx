import {StyleSheet} from 'react-native';

import {LiveText} from '@/components/text/LiveText';
import {WebPage, type WebPageProps} from '@/platform/WebPage';
import {texts} from '@/styling/texts';

/** The page of a gateway. One that could not be loaded is not opened again: money may have moved. */
export const GatewayPage = (page: Pick<WebPageProps, 'address' | 'formBody' | 'html'>) => (
  <WebPage
    {...page}
    title="Payment"
    failure={
      <LiveText style={[texts.body, styles.text]}>
        This page could not be loaded. Please check the payment status before you pay again.
      </LiveText>
    }
    style={styles.fill}
  />
);

const styles = StyleSheet.create({fill: {flex: 1}, text: {textAlign: 'center'}});
