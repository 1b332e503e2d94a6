import {ChoiceField} from '@/components/forms/ChoiceField';
import type {Form} from '@/components/forms/useForm';
import {useLoad} from '@/components/states/useLoad';
import {sameId} from '@/components/text/sameId';
import type {Choice, Id} from '@/contract/common';

import {placesFor, type ComplaintValues} from './complaintForm';
import {buildingData} from './complaintService';

type Props = {form: Pick<Form<ComplaintValues>, 'values' | 'fill'>};

/** The block, floor and room of a complaint, none of which has to be chosen. */
export const PlaceFields = ({form: {values, fill}}: Props) => {
  const {data, ...load} = useLoad(buildingData);
  const {blocks, floors, rooms} = placesFor(data, values);
  const field = (name: 'Block' | 'Floor' | 'Room', places: Choice[], id: Id) => {
    const selectedValue = places.find(place => sameId(place.id, id));
    // A place whose name has not come goes back as it is.
    const placeholder = id === '' || selectedValue ? `Select-${name}` : 'Unchanged';
    return {label: name, popupTitle: name, data: places, load, selectedValue, placeholder};
  };
  /** What lies inside belongs to the earlier choice. */
  const chosen = (id: Id, before: Id, changes: Partial<ComplaintValues>) =>
    sameId(id, before) ? undefined : fill(changes);
  return (
    <>
      <ChoiceField
        {...field('Block', blocks, values.block)}
        setSelectedValue={({id}) => chosen(id, values.block, {block: id, floor: '', room: ''})}
      />
      <ChoiceField
        {...field('Floor', floors, values.floor)}
        notYet={values.block === '' ? 'Please select block' : undefined}
        setSelectedValue={({id}) => chosen(id, values.floor, {floor: id, room: ''})}
      />
      <ChoiceField
        {...field('Room', rooms, values.room)}
        notYet={values.floor === '' ? 'Please select floor' : undefined}
        setSelectedValue={({id}) => fill({room: id})}
      />
    </>
  );
};
