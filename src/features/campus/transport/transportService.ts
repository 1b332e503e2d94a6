import type {StaffTransportReply, TransportReply, VehiclePositionReply} from '@/contract/campus';
import type {Id} from '@/contract/common';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchTransport = async (studentprofileid: Id) =>
  apiClient.get(resolveRoute('studentTransport.index'), untyped<TransportReply>(), {
    studentprofileid,
  });

/** Where the student's bus is now. Only a record without fields says that it sends nothing more. */
export const fetchTransportData = async (studentprofileid: Id) =>
  apiClient.get(
    resolveRoute('studentTransport.transportData'),
    untyped<VehiclePositionReply>(true),
    {studentprofileid},
  );

/** For teachers: the transport of one of their students. */
export const fetchTransportStudent = async (studentprofileid: Id = '') =>
  apiClient.ask(
    resolveRoute('studentTransport.StudentDetailsTransport'),
    untyped<TransportReply>(),
    {
      studentprofileid,
    },
  );

/** How the signed-in employee travels. */
export const fetchTeacherTransport = async () =>
  apiClient.get(resolveRoute('teacherTransport.index'), untyped<StaffTransportReply>());
