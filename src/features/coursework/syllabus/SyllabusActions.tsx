import {useState} from 'react';

import {ChoiceList} from '@/components/popups/ChoiceList';
import {ChoicePopup} from '@/components/popups/ChoicePopup';

const actions = [{name: 'Edit'}, {name: 'Delete'}] as const;
type Action = (typeof actions)[number]['name'];

type Props = {onClose: () => void; onApply: (action?: Action) => void};

/** What can be done with an entry. It is drawn anew for each, so that nothing is marked. */
export const SyllabusActions = ({onClose, onApply}: Props) => {
  const [chosen, setChosen] = useState<Action>();
  return (
    <ChoicePopup visible title="Select" maxHeight={300} onCancelButton={onClose}>
      <ChoiceList
        choices={actions}
        isChosen={({name}) => name === chosen}
        onChoose={({name}) => setChosen(name)}
        onApply={() => onApply(chosen)}
      />
    </ChoicePopup>
  );
};
