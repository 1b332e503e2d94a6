import dayjs from 'dayjs';
import {useState} from 'react';

import {useLoad} from '@/components/states/useLoad';
import {usePolling} from '@/components/states/usePolling';
import {useReloadIfOld} from '@/components/states/useReloadIfOld';
import {useToday} from '@/components/text/useToday';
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
  // What sent nothing more yesterday may be on its way today.
  useReloadIfOld(reload);
  usePolling(() => reload({isQuiet: true}), busy || vehicle.isOver ? null : 10_000);
  const {seenAt, isOld} = vehicle;
  const isPast = useToday().isAfter(seenAt);
  return {
    vehicle,
    lastSeen:
      seenAt && (isOld || failure || isPast)
        ? dayjs(seenAt).format(isPast ? 'h:mm A, D MMM' : 'h:mm A')
        : undefined,
  };
};
