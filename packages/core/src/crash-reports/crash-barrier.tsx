import { Component, type ReactNode } from 'react';
import { isReportingCrashes, reportCrash } from './client';

interface CrashBarrierState {
  crash?: { error: unknown };
  isReported?: boolean;
}

/** React hands an error that no boundary keeps straight to the native side. It stops here until it is reported, and goes on. */
export class CrashBarrier extends Component<{ children?: ReactNode }, CrashBarrierState> {
  state: CrashBarrierState = {};

  static getDerivedStateFromError(error: unknown): CrashBarrierState {
    return { crash: { error } };
  }

  componentDidCatch(error: unknown) {
    void reportCrash(error, 'react').then(() => this.setState({ isReported: true }));
  }

  render() {
    const { crash, isReported } = this.state;
    if (!crash) return this.props.children;
    if (isReported || !isReportingCrashes()) throw crash.error;
    return null;
  }
}
