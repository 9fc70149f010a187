import { Component, type ReactNode } from 'react';
import { reportError } from '#/platform/crashReports';

interface Props {
  children: ReactNode;
  /** Drawn in place of what broke; without it that is left out. */
  instead?: (retry: () => void) => ReactNode;
}

/** An error while something is drawn costs that part alone: without a boundary the whole app would turn white. */
export class ErrorBoundary extends Component<Props, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  componentDidCatch(error: Error) {
    reportError(error);
  }

  componentDidUpdate(previous: Props) {
    // A record that came anew may be whole again.
    if (this.state.isBroken && previous.children !== this.props.children) this.retry();
  }

  retry = () => this.setState({ isBroken: false });

  render() {
    return this.state.isBroken ? this.props.instead?.(this.retry) : this.props.children;
  }
}
