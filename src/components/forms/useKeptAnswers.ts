import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Platform} from 'react-native';

import {showAlert} from '@/platform/alert';
import {useIsOpen} from '@/platform/useIsOpen';
import {store} from '@/Store/store';
import {keepAnswers, keptAnswers} from '@/Store/unsentAnswers';

const isPhone = Platform.OS !== 'web';
const ownerOf = () => store.getState().dashboard.dataOwner;

/**
 * A phone that is short of memory ends an app that lies behind another one, as soon as the camera opens.
 * Meanwhile it keeps what a `page` has `unsent`; after a new start the page gets that back once.
 */
export const useKeptAnswers = <Answers extends object>(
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

  const bringBack = useEffectEvent(async () => {
    let hasLostFiles = false;
    const kept = await keptAnswers<Answers>(entry, () => {
      hasLostFiles = true;
    });
    if (!kept || ownerOf() !== owner) {
      return;
    }
    restore(kept);
    isKept.current = true;
    if (hasLostFiles) {
      showAlert({
        message: 'Some files that you had added are gone from this phone. Please add them again.',
      });
    }
  });
  useEffect(() => {
    if (isPhone) {
      void bringBack();
    }
  }, [entry]);

  useEffect(() => {
    const kept = !isOpen && ownerOf() === owner ? unsent : undefined;
    if (isPhone && owner !== null && (kept || isKept.current)) {
      isKept.current = kept !== undefined;
      void keepAnswers(entry, kept);
    }
  }, [entry, owner, isOpen, unsent]);
};
