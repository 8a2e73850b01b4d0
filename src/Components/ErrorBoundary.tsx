import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { recordError } from '../platform/crashLog';
import { withoutFailing } from '../platform/withoutFailing';

interface ErrorBoundaryProps extends PropsWithChildren {
  /** What is drawn. Another one is tried anew. */
  of: unknown;
  /** Stands in the place of what cannot be drawn. Without this it is left out. */
  instead?: (tryAgain: () => void) => ReactNode;
}

interface ErrorBoundaryState {
  of: unknown;
  isBroken: boolean;
}

/** What cannot be drawn, such as a record that lacks a member, takes nothing around it along. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state = { of: this.props.of, isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  static getDerivedStateFromProps = ({ of }: ErrorBoundaryProps, state: ErrorBoundaryState) =>
    of === state.of ? null : { of, isBroken: false };

  override componentDidCatch(error: Error) {
    withoutFailing(() => recordError(error));
  }

  override render() {
    const { instead, children } = this.props;
    if (!this.state.isBroken) return children;
    return instead?.(() => this.setState({ isBroken: false }));
  }
}
