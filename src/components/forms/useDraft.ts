import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Platform} from 'react-native';

import {showDialog} from '@/platform/alert';
import {useIsOpen} from '@/platform/useIsOpen';
import {store} from '@/Store/store';
import {keepDraft, readDraft} from '@/Store/drafts';

const isPhone = Platform.OS !== 'web';
const ownerOf = () => store.getState().dashboard.dataOwner;

/**
 * Keeps what a `page` has `unsent` for the next time that the same user opens it: when its session ends by
 * itself and takes the page away, and on a phone while another app lies over this one, since a phone short
 * of memory ends the app as soon as the camera opens.
 */
export const useDraft = <Answers extends object>(
  page: string,
  unsent: Answers | undefined,
  restore: (kept: Answers) => void,
) => {
  const [owner] = useState(ownerOf);
  // Named after the first page that had it: phones hold such entries.
  const entry = `homework ${owner} ${page}`;
  const isOpen = useIsOpen();
  /** Whether it is this page that has something kept: another one like it may lie under it, or over it. */
  const isKept = useRef(false);
  const isGone = useRef(false);

  const bringBack = useEffectEvent(async () => {
    let hasLostFiles = false;
    const kept = await readDraft<Answers>(entry, () => {
      hasLostFiles = true;
    });
    if (!kept || isGone.current || ownerOf() !== owner) {
      return;
    }
    restore(kept);
    // From here on it is the page's own, which may also find that the school has it.
    void keepDraft(entry, undefined);
    if (hasLostFiles) {
      showDialog({
        message: 'Some files that you had added are gone from this phone. Please add them again.',
      });
    }
  });
  useEffect(() => {
    void bringBack();
  }, [entry]);

  useEffect(() => {
    const kept = isPhone && !isOpen && ownerOf() === owner ? unsent : undefined;
    if (owner !== null && (kept || isKept.current)) {
      isKept.current = kept !== undefined;
      void keepDraft(entry, kept);
    }
  }, [entry, owner, isOpen, unsent]);

  const leave = useEffectEvent(() => {
    // A user who has signed out is no owner any longer.
    const isAwaited = owner !== null && ownerOf() === owner;
    if (unsent && isAwaited && !store.getState().auth.isLoggedIn) {
      void keepDraft(entry, unsent);
    }
  });
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      leave();
    };
  }, []);
};
