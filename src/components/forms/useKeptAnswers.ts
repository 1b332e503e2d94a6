import {useEffect, useEffectEvent, useState} from 'react';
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

  const bringBack = useEffectEvent(async () => {
    let hasLostFiles = false;
    const kept = await keptAnswers<Answers>(entry, () => {
      hasLostFiles = true;
    });
    if (!kept || ownerOf() !== owner) {
      return;
    }
    restore(kept);
    await keepAnswers(entry, undefined);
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
    const isKept = !isOpen && ownerOf() === owner;
    if (isPhone && owner !== null) {
      void keepAnswers(entry, isKept ? unsent : undefined);
    }
  }, [entry, owner, isOpen, unsent]);
};
