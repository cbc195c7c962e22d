import { Component, type ReactNode } from 'react';
import { forgetFailedLoads } from './lazyValue';
import { reloadIfStuck } from './reloadIfStuck';

interface PageBoundaryProps {
  /** Rendered in place of a page that has thrown. */
  failed: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** An error boundary, so that a page that throws or fails to load doesn't crash the app. */
export class PageBoundary extends Component<PageBoundaryProps, { broken: boolean }> {
  override state = { broken: false };
  #failure: unknown;

  static getDerivedStateFromError() {
    return { broken: true };
  }

  override componentDidCatch(failure: unknown) {
    this.#failure = failure;
    forgetFailedLoads();
  }

  retry = () => {
    this.setState({ broken: false });
    void reloadIfStuck(this.#failure);
  };

  override render() {
    return this.state.broken ? this.props.failed(this.retry) : this.props.children;
  }
}
