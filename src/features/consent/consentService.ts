import {plainReply, type Id} from '@/contract/common';
import {consentCodeReply, consentFormsReply} from '@/contract/consent';
import {apiClient} from '@/services/http/apiClient';
import {RequestFailure} from '@/services/http/createClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {transferForm, uploadForm, type FormPart} from '@/services/http/uploadForm';

export const pendingConsentForm = async (studentprofileid: Id, isalldata: boolean) => {
  const path = resolveRoute('consentForm.pendingConsentForm');
  const reply = await apiClient.get(path, consentFormsReply, {
    studentprofileid,
    isalldata,
  });
  if (!reply.success) {
    throw new RequestFailure('GET', path, 200, reply);
  }
  return reply;
};

/** The school sends a code to the student's number, and here. */
export const consentFormOtp = async (declaration_subject: string, studentId: Id) =>
  apiClient.get(resolveRoute('consentForm.consentFormOtp'), consentCodeReply, {
    declaration_subject,
    studentId,
  });

export const updateConsentForm = async (form: readonly FormPart[]) =>
  uploadForm(resolveRoute('consentForm.updateConsentForm'), plainReply, form);

/** The same path takes a signed form; a refused one must not end the session. */
export const updateSignedForm = async (form: readonly FormPart[]) =>
  transferForm(resolveRoute('consentForm.updateConsentForm'), plainReply, form);
