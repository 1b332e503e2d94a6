import type {TransportRecord} from '@/contract/campus';

type Field = keyof TransportRecord;

type Contact = {role: string; name: Field; phone: Field; photo: Field};

/** The two ways of a school day, each by the fields that tell of it. */
export type Leg = {
  title: string;
  route: Field;
  stop: Field;
  time: Field;
  vehicle: Field;
  contacts: readonly Contact[];
};

/** The school names one crew for both ways. */
const crew: Contact[] = [
  {
    role: 'Driver',
    name: 'drop_driver_name',
    phone: 'drop_driver_contactno',
    photo: 'drop_driver_imageurl',
  },
  {
    role: 'Conductor',
    name: 'drop_conductor_name',
    phone: 'drop_conductor_contactno',
    photo: 'drop_conductor_imageurl',
  },
];

export const legs: readonly Leg[] = [
  {
    title: 'Pick Up Details',
    route: 'pickup_route',
    stop: 'pickup_stop',
    time: 'pickup_time',
    vehicle: 'vehicleno',
    contacts: [
      {
        role: 'Bus Incharge',
        name: 'first_incharge_name',
        phone: 'first_incharge_contactno',
        photo: 'firstincharge_imageurl',
      },
      ...crew,
    ],
  },
  {
    title: 'Drop Up Details',
    route: 'drop_route',
    stop: 'drop_stop',
    time: 'drop_time',
    vehicle: 'drop_vehicleno',
    contacts: [
      {
        role: 'Bus Incharge',
        name: 'drop_first_incharge_name',
        phone: 'drop_first_incharge_contactno',
        photo: 'drop_firstincharge_imageurl',
      },
      ...crew,
    ],
  },
];
