import {useRoute, type RouteProp} from '@react-navigation/native';

import type {FieldState} from '@/components/forms/FieldFrame';
import {PickField} from '@/components/forms/PickField';
import type {Choice} from '@/contract/common';
import {openRoute} from '@/navigation/container';
import type {ParamList} from '@/navigation/params';

import {useHandedBack} from '../useHandedBack';

type Props = FieldState & {
  choices?: readonly Choice[];
  /** of the page that lists them; each field of a form has its own */
  viewTitle: string;
  /** for a list too short to search in */
  hide?: 'none';
  selectedValue?: Choice;
  setSelectedValue: (choice: Choice) => void;
};

/** A value chosen on a page of its own, where a long list can be searched. */
export const PagedChoiceField = ({
  choices = [],
  viewTitle,
  hide,
  selectedValue,
  setSelectedValue,
  ...field
}: Props) => {
  const {name: opener, params} =
    useRoute<RouteProp<ParamList, 'CreateAssignTask' | 'MyTaskDetails'>>();
  const picked = params?.picked;
  useHandedBack(picked?.viewTitle === viewTitle ? picked.choice : undefined, setSelectedValue);
  return (
    <PickField
      {...field}
      value={selectedValue?.name}
      onPress={() =>
        openRoute('AssignToSearch', {teacherarray: [...choices], viewTitle, hide, opener})
      }
    />
  );
};
