import {useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import emptyState from '@/Assets/Images/notification-empty-state.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import type {NotificationItem} from '@/contract/home';
import {failureText} from '@/lib/failureText';
import type {ScreenProps} from '@/navigation/params';
import {showToast} from '@/platform/toast';
import {useAppSelector} from '@/Store/hooks';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {loadNotifications, orThrow} from '../dashboard/dashboardLoads';
import {NotificationCard} from './NotificationCard';
import {openNotice} from './openNotice';

const load = orThrow(loadNotifications);

/** What the school has sent to this student's phones, newest first. */
export default function NotificationScreen({navigation}: ScreenProps<'NotificationScreen'>) {
  const notices = useAppSelector(state => state.notification.notifications);
  const {busy, failure, reload} = useLoad(load);
  const [opening, setOpening] = useState<NotificationItem>();
  const chosen = useRef<NotificationItem>(undefined);

  const open = async (notice: NotificationItem) => {
    chosen.current = notice;
    setOpening(notice);
    try {
      await openNotice(notice, () => chosen.current === notice && navigation.isFocused());
    } catch (refusal) {
      const text = failureText(refusal);
      if (text && navigation.isFocused()) {
        showToast({text, kind: 'danger'});
      }
    }
    setOpening(current => (current === notice ? undefined : current));
  };

  return (
    <View style={styles.page}>
      <ActionHeader heading="Notifications" navigation={navigation} />
      <ListBody
        rows={[...notices].reverse()}
        // New ones come on top: counted from the end, a place belongs to a row.
        keyExtractor={(_, place) => String(notices.length - place)}
        renderRow={notice => (
          <NotificationCard
            notice={notice}
            isOpening={notice === opening}
            onPress={() => void open(notice)}
          />
        )}
        extraData={opening}
        busy={busy}
        failure={failure}
        reload={reload}
        ListHeaderComponent={
          <Text accessibilityRole="header" style={styles.heading}>
            New Notifications ({notices.length})
          </Text>
        }
        empty={{
          imgSource: emptyState,
          heading: 'No Notifications right now!',
          subheading: 'Come back later to find the latest updates and notifications.',
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.secondWhite},
  heading: {...texts.name, paddingTop: 14, paddingBottom: 2, paddingHorizontal: 16},
});
