import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

type Sought = {name?: string; pop?: boolean};

/**
 * While a page opens, the one before still takes taps. React Navigation would hand a second row's
 * parameters to the page that the first has opened, and its form would be saved for the wrong one.
 */
export const firstTapCounts = <Action extends NavigationAction>({
  getStateForAction,
}: Router<StackNavigationState<ParamListBase>, Action>): Partial<
  Router<StackNavigationState<ParamListBase>, Action>
> => ({
  getStateForAction: (state, action, options) => {
    const {name, pop}: Sought = action.payload ?? {};
    const front = state.routes[state.index];
    const isLate =
      action.type === 'NAVIGATE' &&
      !pop &&
      name === front?.name &&
      action.source !== undefined && // whoever asks from outside the pages means it
      action.source !== front?.key;
    return isLate ? state : getStateForAction(state, action, options);
  },
});
