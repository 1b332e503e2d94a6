import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';

import {ChoiceList} from '@/components/popups/ChoiceList';
import {ChoicePopup} from '@/components/popups/ChoicePopup';
import {texts} from '@/styling/texts';

const actions = [{name: 'Edit'}, {name: 'Delete'}] as const;
type Action = (typeof actions)[number]['name'];

type Props = {
  /** subject and class of the entry */
  entry: string;
  onClose: () => void;
  onApply: (action?: Action) => void;
};

/** What can be done with an entry. It mounts anew for each, so that nothing is marked. */
export const SyllabusActions = ({entry, onClose, onApply}: Props) => {
  const [chosen, setChosen] = useState<Action>();
  return (
    <ChoicePopup visible title="Select" maxHeight={300} onCancelButton={onClose}>
      <Text style={[texts.body, styles.entry]}>{entry}</Text>
      <ChoiceList
        choices={actions}
        isChosen={({name}) => name === chosen}
        onChoose={({name}) => setChosen(name)}
        onApply={() => onApply(chosen)}
      />
    </ChoicePopup>
  );
};

const styles = StyleSheet.create({entry: {paddingHorizontal: 20, paddingBottom: 4}});
