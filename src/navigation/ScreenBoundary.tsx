import {Component, type ReactNode} from 'react';

import {dropLists} from '@/Store/account';
import {store} from '@/Store/store';

import {PlainPage} from './PlainPage';

/** A screen that cannot be rendered costs the user that screen, not the app. */
export class ScreenBoundary extends Component<{children: ReactNode}, {hasFailed: boolean}> {
  override state = {hasFailed: false};

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  /** Else an answer that can't be rendered, once stored, would close the screen for good. */
  override componentDidCatch() {
    store.dispatch(dropLists());
  }

  override render() {
    return this.state.hasFailed ? (
      <PlainPage
        title="Something went wrong"
        text="There was an unexpected error."
        onRetry={() => this.setState({hasFailed: false})}
      />
    ) : (
      this.props.children
    );
  }
}
