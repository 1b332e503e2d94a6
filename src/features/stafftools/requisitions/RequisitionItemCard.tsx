import type {Dispatch, SetStateAction} from 'react';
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
import {TwoColumns} from '@/components/text/TwoColumns';
import type {Id} from '@/contract/common';
import {nonZero} from '@/contract/kinds';
import type {ItemUpdate, RequisitionItem} from '@/contract/requisitions';
import {texts} from '@/styling/texts';

import {steppedQuantity, typedQuantity, withChange, type ItemChange} from './itemUpdates';

/** They stay the same while another item is changed, which then renders no other card. */
type Props = {
  item: RequisitionItem;
  update?: ItemUpdate;
  setUpdates: Dispatch<SetStateAction<ItemUpdate[]>>;
};

/** One wanted item: how much of it is approved, and whether it has to be bought. */
export const RequisitionItemCard = ({item, update, setUpdates}: Props) => {
  const {itemtype, itemcode, quantity, approval_quantity, initiatepo, remarks} = {
    ...item,
    ...update,
  };
  const isBought = Boolean(nonZero(initiatepo));
  const onChange = (change: ItemChange) => setUpdates(before => withChange(before, item, change));
  const setQuantity = (approved: Id | undefined) =>
    approved === undefined
      ? ShowAlert('You can not enter less than zero quantity')
      : onChange({approval_quantity: approved});
  return (
    <ListCard style={styles.card}>
      <TwoColumns>
        <LabelValue isStacked label="Item Type:" value={itemtype} />
        <LabelValue isStacked label="Item Code (AVL):" value={itemcode} />
        <LabelValue isStacked label="Quantity:" value={quantity} />
        <Pressable
          role="checkbox"
          aria-checked={isBought}
          accessibilityLabel={`Initiate P.O: ${itemtype ?? ''}`}
          onPress={() => onChange({initiatepo: !isBought})}
          style={({pressed}) => [styles.line, pressed && styles.pressed]}
        >
          <Text style={texts.body}>Initiate P.O:</Text>
          <ChoiceMark multiple chosen={isBought} />
        </Pressable>
      </TwoColumns>
      <View style={styles.approved}>
        <Text style={texts.body}>Approved Quantity:</Text>
        <View style={[styles.line, styles.amount]}>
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
      <View>
        <Text style={texts.label}>Item Remarks:</Text>
        <FoldingText text={remarks || 'N/A'} />
      </View>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  card: {gap: 12},
  line: {flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48},
  pressed: {opacity: 0.5},
  // On a narrow phone the field stands below its name, where large amounts are read whole.
  approved: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16},
  amount: {flexGrow: 1, flexBasis: 190},
  field: {flex: 1},
});
