/*
 * Ties one run of a paper to the screen that shows it. The run is created once, handed to the
 * hooks for opening and keeping, then observed, so its changes render the screen.
 */
import {useState} from 'react';
import {useStore} from 'react-redux';

import {useHeldNotifications} from '@/components/states/useUnsent';
import type {AppNavigation} from '@/navigation/params';
import type {RootState} from '@/Store/reducer';

import {useObserved} from '../run/observable';
import {useKeeping} from '../run/useKeeping';
import {goHome, useOpening} from '../run/useOpening';
import {useStartedPaper} from '../run/useStartedPaper';
import {openPaper, type PaperKind} from './paperRun';

/** A paper taken question by question, from its start to its end; `kind` says whether it has sections. */
export const useQuizEngine = (navigation: AppNavigation, kind: PaperKind) => {
  const store = useStore<RootState>();
  // The initialiser runs only on mount, so later renders keep the same run and its unsent answers;
  // a changed kind would have no effect.
  const [run] = useState(() => openPaper(store, kind));
  useOpening(run, navigation, 2000);
  useKeeping(run);
  const state = useObserved(run);
  useHeldNotifications(!state.isSubmitted);
  const paper = useStartedPaper(state.sections.length > 0);
  return {run, state, paper, goHome: () => goHome(navigation)};
};
