import {Pressable, StyleSheet, Text, View} from 'react-native';

import decrementIcon from '@/Assets/Images/CommonIcon/decrement_icon.png';
import incrementIcon from '@/Assets/Images/CommonIcon/increment_icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {TextField} from '@/components/forms/TextField';
import {ListCard} from '@/components/lists/ListCard';
import {ChoiceMark} from '@/components/popups/ChoiceMark';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {FoldingText} from '@/components/text/FoldingText';
import {LabelValue} from '@/components/text/LabelValue';
import type {Id} from '@/contract/common';
import type {RequisitionItem} from '@/contract/stafftools';
import {texts} from '@/styling/texts';

import {steppedQuantity, typedQuantity, type ItemChange} from './itemUpdates';

type Props = {item: RequisitionItem; onChange: (change: ItemChange) => void};

/** One wanted item: how much of it is approved, and whether it has to be bought. */
export const RequisitionItemCard = ({item, onChange}: Props) => {
  const {itemtype, itemcode, quantity, approval_quantity, initiatepo, remarks} = item;
  const setQuantity = (approved: Id | undefined) =>
    approved === undefined
      ? ShowAlert('You can not enter less than zero quantity')
      : onChange({approval_quantity: approved});
  return (
    <ListCard style={styles.card}>
      <View style={styles.row}>
        <View style={styles.half}>
          <LabelValue isStacked label="Item Type:" value={itemtype} />
        </View>
        <View style={styles.half}>
          <LabelValue isStacked label="Item Code (AVL):" value={itemcode} />
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.half}>
          <LabelValue isStacked label="Quantity:" value={quantity} />
        </View>
        <Pressable
          role="checkbox"
          aria-checked={Boolean(initiatepo)}
          accessibilityLabel={`Initiate P.O: ${itemtype ?? ''}`}
          onPress={() => onChange({initiatepo: !initiatepo})}
          style={({pressed}) => [styles.half, styles.tick, pressed && styles.pressed]}
        >
          <Text style={texts.body}>Initiate P.O:</Text>
          <ChoiceMark multiple chosen={Boolean(initiatepo)} />
        </Pressable>
      </View>
      <View style={styles.row}>
        <Text style={[texts.body, styles.half]}>Approved Quantity:</Text>
        <View style={[styles.half, styles.quantity]}>
          <View style={styles.field}>
            <TextField
              accessibilityLabel={`Approved Quantity: ${itemtype ?? ''}`}
              placeholder="0"
              keyboardType="decimal-pad"
              selectTextOnFocus
              // A zero is the placeholder: what is typed next stands for itself.
              value={String(approval_quantity || '')}
              onChangeText={text => setQuantity(typedQuantity(text))}
            />
          </View>
          <View style={styles.arrows}>
            <PictureButton
              name={`One more ${itemtype ?? ''}`}
              source={incrementIcon}
              onPress={() => setQuantity(steppedQuantity(approval_quantity, 1))}
            />
            <PictureButton
              name={`One less ${itemtype ?? ''}`}
              source={decrementIcon}
              onPress={() => setQuantity(steppedQuantity(approval_quantity, -1))}
            />
          </View>
        </View>
      </View>
      <View>
        <Text style={texts.label}>Item Remarks:</Text>
        <FoldingText text={remarks || 'N/A'} />
      </View>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  card: {gap: 12},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  half: {flex: 1},
  tick: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44},
  pressed: {opacity: 0.5},
  quantity: {flexDirection: 'row', alignItems: 'center', gap: 12},
  field: {flex: 1},
  arrows: {flexDirection: 'row', gap: 20},
});
