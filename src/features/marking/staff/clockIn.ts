import dayjs from 'dayjs';
import {Platform} from 'react-native';

import {notOpened} from '@/components/files/pickAttachments';
import {ShowAlert} from '@/components/popups/ShowAlert';
import type {EmployeeRecord} from '@/contract/employee';
import type {StaffPunchRecord} from '@/contract/staffAttendance';
import {withSystemDialog} from '@/platform/systemDialogs';
import type {FileToSend} from '@/platform/formFile';
import type {Place} from '@/platform/Map';
import {PickCancelled} from '@/platform/pickedFile';
import {takePhoto} from '@/platform/pickFiles';

const moment = 'DD-MM-YYYY HH:mm:ss';

type Where = {place?: Place; address?: string};

export type Punch = Omit<StaffPunchRecord, 'remarks'>;

/** What the school records of a clock-in at this moment. Of a place that nobody knows it says nothing. */
export const punchOf = (
  {biometric_code, employeeId}: EmployeeRecord,
  {place, address}: Where,
): Punch => ({
  biomatric_code: biometric_code,
  employeeid: employeeId,
  machine_code: Platform.OS === 'android' ? 'android' : 'iphone',
  datetime: dayjs().format(moment),
  latitude: place?.latitude ?? null,
  longitude: place?.longitude ?? null,
  address: address ?? null,
});

/** Enough to know somebody by, and soon sent over a slow network. */
const quality = 0.5;

/** A photo from the camera; nothing, and the reason in an alert, when there is none. */
export const photoOfEmployee = async (): Promise<FileToSend | undefined> => {
  try {
    const {name, type, uri} = await withSystemDialog(() => takePhoto({quality}));
    return {name: name || `image_${dayjs().format(moment)}`, type, uri};
  } catch (error) {
    ShowAlert(error instanceof PickCancelled ? error.message : notOpened);
    return undefined;
  }
};
