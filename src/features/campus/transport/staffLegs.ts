import type {StaffTransportRecord} from '@/contract/campus';

type Field = keyof StaffTransportRecord;
type Contact = readonly [role: string, name: Field, phone: Field, photo: Field];

/** An employee's two ways of a day, each by the fields that tell of it. */
export const staffLegs: readonly {
  contactsTitle: string;
  contacts: readonly Contact[];
  placesTitle: string;
  places: readonly (readonly [label: string, field: Field])[];
}[] = [
  {
    contactsTitle: 'Pick Up Contact Details',
    contacts: [
      ['Incharge', 'first_incharge_name', 'first_incharge_contactno', 'firstincharge_imageurl'],
      ['Driver', 'driver_name', 'driver_contactno', 'driver_imageurl'],
      ['Conductor', 'conductor_name', 'conductor_contactno', 'conductor_imageurl'],
    ],
    placesTitle: 'Pick Up Location',
    places: [
      ['Route :', 'pickup_route'],
      ['Stop :', 'pickup_stop'],
      ['Time :', 'pickup_time'],
    ],
  },
  {
    contactsTitle: 'Drop Contact Details',
    contacts: [
      [
        'Incharge',
        'drop_first_incharge_name',
        'second_incharge_contactno',
        'drop_firstincharge_imageurl',
      ],
      ['Driver', 'drop_driver_name', 'drop_driver_contactno', 'drop_driver_imageurl'],
      ['Conductor', 'drop_conductor_name', 'drop_conductor_contactno', 'drop_conductor_imageurl'],
    ],
    placesTitle: 'Drop Up Location',
    places: [
      ['Route :', 'drop_route'],
      ['Stop :', 'drop_stop'],
      ['Time :', 'drop_time'],
    ],
  },
];
