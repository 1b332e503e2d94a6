import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useStore} from 'react-redux';

import headerPicture from '@/Assets/Images/mytask_header_icon.png';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {PageFoot} from '@/components/forms/PageFoot';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {useReason} from '@/components/forms/useReason';
import {saysYes, useSending} from '@/components/forms/useSending';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {useFieldInSight} from '@/components/lists/useFieldInSight';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useLoad} from '@/components/states/useLoad';
import {useUnsent} from '@/components/states/useUnsent';
import {LiveText} from '@/components/text/LiveText';
import type {ItemUpdate, RequisitionItem} from '@/contract/requisitions';
import type {Failure} from '@/lib/failureText';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {requisition} from '@/Store/slices/requisition';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {updateOf} from './itemUpdates';
import {RequisitionFacts} from './RequisitionFacts';
import {RequisitionItemCard} from './RequisitionItemCard';
import {fetchRequisitionItem, Update_Approval_Requisitions} from './requisitionService';

/** The school may say why it hands out no items. */
const tellReason = (failure: Failure) => {
  if (failure.body?.success === false && failure.body.message) {
    ShowAlert(failure.body.message);
  }
  throw failure;
};

/** One requisition: what is approved of it, under which status, and why. */
export default function TeacherRequisitionDetails({
  navigation,
  route,
}: ScreenProps<'TeacherRequisitionDetails'>) {
  const {itemData, store_array, status_array: statuses, requisitiontype} = route.params;
  const {employeeId} = useEmployee();
  const {data, ...load} = useLoad(() =>
    fetchRequisitionItem(itemData.id, requisitiontype === 'Work Order' ? '2' : '1').catch(
      tellReason,
    ),
  );
  const [statusid, setStatusid] = useState(itemData.statusid);
  const [remark, setRemark] = useState('');
  const [updates, setUpdates] = useState<ItemUpdate[]>([]);
  const {dispatch, getState} = useStore<RootState>();
  /** The list may not get its new answer; it must not hand out the old status, which would be saved again. */
  const keepStatus = () =>
    dispatch(
      requisition.actions.setRequisitionArray(
        getState().requisition.requisitionArray.map(row =>
          sameId(row?.id, itemData.id) ? {...row, statusid} : row,
        ),
      ),
    );
  const saving = useSending(
    async () => {
      const reply = await Update_Approval_Requisitions(
        updates,
        employeeId,
        statusid ?? '',
        itemData.id,
        remark,
      );
      if (saysYes(reply)) {
        keepStatus();
      }
      return reply;
    },
    {isSent: saysYes, onSent: navigation.goBack},
  );
  const refusal = useReason(saving.refusal, JSON.stringify([statusid, remark, updates]));
  const listRef = useRef<FlashListRef<RequisitionItem>>(null);
  const isChanged = updates.length > 0 || remark !== '' || statusid !== itemData.statusid;
  useUnsent(isChanged && !saving.done);

  return (
    <View style={globalStyles.page}>
      <View {...useFieldInSight(listRef)} style={globalStyles.mainView}>
        <CollapsibleList
          source={headerPicture}
          text3="Requisition Details"
          onPress={navigation.goBack}
          {...load}
          busyTitle="Loading..."
          listRef={listRef}
          rows={data?.data?.item_array}
          extraData={updates}
          head={
            <>
              <RequisitionFacts requisition={itemData} stores={store_array} />
              <View style={styles.decision}>
                <ChoiceField
                  label="Status"
                  placeholder="Select Status"
                  data={statuses}
                  selectedValue={statuses.find(({id}) => sameId(id, statusid))}
                  setSelectedValue={({id}) => setStatusid(id)}
                />
                <TextAreaField
                  label="Approval/Rejection Remark"
                  placeholder="Enter Approval/Rejection Remarks"
                  numberOfLines={3}
                  value={remark}
                  onChangeText={setRemark}
                />
                <Text accessibilityRole="header" style={texts.heading}>
                  Items Detail
                </Text>
              </View>
            </>
          }
          renderRow={item => (
            <RequisitionItemCard
              item={item}
              update={updateOf(updates, item)}
              setUpdates={setUpdates}
            />
          )}
          keyExtractor={({requisitionitemid}) => String(requisitionitemid)}
          // No row is reused for another item: the keyboard would write on in that one.
          getItemType={({requisitionitemid}) => requisitionitemid}
          empty={{message: 'No Data Found'}}
        />
      </View>
      {!load.busy && (
        <PageFoot>
          {refusal && <LiveText style={styles.refusal}>{refusal.text}</LiveText>}
          <PrimaryButton buttonTitle="Save" onPress={() => void saving.run()} />
        </PageFoot>
      )}
      <LoadingModal isModalVisible={saving.busy} title="Saving..." />
    </View>
  );
}

const styles = StyleSheet.create({
  decision: {gap: 24, paddingTop: 28, paddingHorizontal: 16},
  refusal: {...texts.error, textAlign: 'center'},
});
