import type {AttachmentSlots} from '@/contract/quiz';
import {fillSlots} from '@/lib/slots';
import {showDialog} from '@/platform/alert';

import type {LocalAttachment} from './pickAttachments';
import {usePickActions, type PickOptions} from './usePickActions';

/** An answer's files in `max` numbered places: what is picked goes into the first free ones. */
export const useSlots = (
  max: number,
  slots: AttachmentSlots,
  onFill: (filled: AttachmentSlots) => void,
  options?: PickOptions,
) => {
  const take = (files: LocalAttachment[]) => {
    const {slots: filled, left} = fillSlots(slots, files, max);
    onFill(filled);
    if (left) {
      showDialog({message: `Only ${max} files fit here. ${left} more were left out.`});
    }
  };
  const pickActions = usePickActions<LocalAttachment>([], take, options);
  return {pickActions, isFull: Object.keys(slots).length >= max};
};
