import { Component, type ReactNode } from 'react';
import { forgetFailedLoads } from './lazyView';

interface PageBoundaryProps {
  /** What stands in the page's place when it can't be drawn, with a way to try again. */
  failed: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** Keeps a page that breaks, or whose code can't be loaded, from taking the app with it. */
export class PageBoundary extends Component<PageBoundaryProps, { broken: boolean }> {
  override state = { broken: false };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  override componentDidCatch() {
    forgetFailedLoads();
  }

  override render() {
    const retry = () => this.setState({ broken: false });
    return this.state.broken ? this.props.failed(retry) : this.props.children;
  }
}
