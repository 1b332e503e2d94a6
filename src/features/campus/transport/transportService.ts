import {staffTransportReply, transportReply, vehiclePositionReply} from '@/contract/campus';
import type {Id} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchTransport = async (studentprofileid: Id) =>
  apiClient.get(resolveRoute('studentTransport.index'), transportReply, {
    studentprofileid,
  });

/** Where the student's bus is now. Only a record without fields says that it sends nothing more. */
export const fetchTransportData = async (studentprofileid: Id) =>
  apiClient.get(resolveRoute('studentTransport.transportData'), vehiclePositionReply, {
    studentprofileid,
  });

/** For teachers: the transport of one of their students. */
export const fetchTransportStudent = async (studentprofileid: Id = '') =>
  apiClient.ask(resolveRoute('studentTransport.StudentDetailsTransport'), transportReply, {
    studentprofileid,
  });

/** How the signed-in employee travels. */
export const fetchTeacherTransport = async () =>
  apiClient.get(resolveRoute('teacherTransport.index'), staffTransportReply);
