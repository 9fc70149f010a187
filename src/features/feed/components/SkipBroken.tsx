import { Component, type ReactNode } from 'react';
import { reportError } from '#/platform/crashReports';

/** An entry that its card can't draw is left out; the rest of the feed stands. */
export class SkipBroken extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  componentDidCatch(error: Error) {
    reportError(error);
  }

  render() {
    return this.state.isBroken ? null : this.props.children;
  }
}
