import dayjs from 'dayjs';
import {useState} from 'react';

import {useLoad} from '@/components/states/useLoad';
import {usePolling} from '@/components/states/usePolling';
import {useStudent} from '@/Store/people';

import {fetchTransportData} from './transportService';
import {unknownVehicle, vehicleAfter, type Vehicle} from './vehicle';

/**
 * The student's bus, asked for every ten seconds until it sends nothing more. `lastSeen` is set while
 * what is known of it is old.
 */
export const useVehicle = (isAsked: boolean, start: Vehicle = unknownVehicle) => {
  const {studentprofileid} = useStudent();
  const [vehicle, setVehicle] = useState(start);
  const {busy, failure, reload} = useLoad(
    async () => (isAsked ? fetchTransportData(studentprofileid) : undefined),
    [],
    reply => setVehicle(before => vehicleAfter(before, reply?.data?.student_vehicle_data)),
  );
  usePolling(() => reload({isQuiet: true}), busy || vehicle.isOver ? null : 10_000);
  const isOld = vehicle.isOld || failure;
  return {
    vehicle,
    lastSeen: isOld && vehicle.seenAt ? dayjs(vehicle.seenAt).format('h:mm A') : undefined,
  };
};
