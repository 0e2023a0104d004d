import type { ErrorInfo, ReactNode } from 'react';
import { Component } from 'react';

import { reloadApp } from '@/platform/updates';

import { CrashCard } from './CrashCard';

interface Props {
  /** Names the boundary in the log. */
  label?: string;
  /** Runs before the children are drawn afresh: the place to renew what they start from. */
  onReset?: () => void;
  children?: ReactNode;
}

interface State {
  failure: { cause: unknown } | null;
}

/** Keeps a failure while drawing from taking the rest of the app along. It needs no provider above it. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { failure: null };

  static getDerivedStateFromError(cause: unknown): State {
    return { failure: { cause } };
  }

  override componentDidCatch(cause: unknown, { componentStack }: ErrorInfo) {
    const message = cause instanceof Error ? cause.message : String(cause);
    console.warn(`💥 [crash] ${this.props.label ?? 'app'}: ${message}`, componentStack);
  }

  retry = () => {
    this.props.onReset?.();
    this.setState({ failure: null });
  };

  override render() {
    if (!this.state.failure) return this.props.children;
    return <CrashCard onRetry={this.retry} onRestart={() => reloadApp().catch(this.retry)} />;
  }
}
