import {ChoiceField} from '@/components/forms/ChoiceField';
import type {Form} from '@/components/forms/useForm';
import {useLoad} from '@/components/states/useLoad';
import type {Choice, Id} from '@/contract/common';
import {sameId} from '@/lib/sameId';

import {knownPlace, placesFor, type ComplaintValues} from './complaintForm';
import {buildingData} from './complaintService';

type Props = {form: Pick<Form<ComplaintValues>, 'values' | 'set' | 'fill'>};

/** The block, floor and room of a complaint, none of which has to be chosen. */
export const PlaceFields = ({form: {values, set, fill}}: Props) => {
  const {data, ...load} = useLoad(buildingData, [], layout => fill(knownPlace(layout, values)));
  const {blocks, floors, rooms} = placesFor(data, values);
  const field = (name: 'Block' | 'Floor' | 'Room', places: Choice[], id: Id) => {
    const selectedValue = places.find(place => sameId(place.id, id));
    // While the buildings have no names, a place goes back as it is.
    const placeholder = id === '' || blocks.length ? `Select-${name}` : 'Unchanged';
    return {label: name, popupTitle: name, data: places, load, selectedValue, placeholder};
  };
  /** What lies inside belongs to the earlier choice. */
  const choose = (name: 'block' | 'floor', id: Id) => {
    if (!sameId(id, values[name])) {
      set(name, id, name === 'block' ? {floor: '', room: ''} : {room: ''});
    }
  };
  return (
    <>
      <ChoiceField
        {...field('Block', blocks, values.block)}
        setSelectedValue={({id}) => choose('block', id)}
      />
      <ChoiceField
        {...field('Floor', floors, values.floor)}
        notYet={values.block === '' ? 'Please select block' : undefined}
        setSelectedValue={({id}) => choose('floor', id)}
      />
      <ChoiceField
        {...field('Room', rooms, values.room)}
        notYet={values.floor === '' ? 'Please select floor' : undefined}
        setSelectedValue={({id}) => set('room', id)}
      />
    </>
  );
};
