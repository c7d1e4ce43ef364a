import { Component, type ErrorInfo, type ReactNode } from 'react'
import { reportError, type ReportDetails } from './crashReports'

interface CrashBoundaryProps {
  children: ReactNode
  /** Renders the replacement for children that have thrown. */
  fallback: () => ReactNode
  /** Sent with the crash report. */
  tags?: ReportDetails['tags']
}

/** Catches and reports errors thrown while its children render, and renders `fallback` instead. */
export class CrashBoundary extends Component<CrashBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    reportError(error, { tags: this.props.tags, extra: { componentStack } })
  }

  render() {
    return this.state.hasFailed ? this.props.fallback() : this.props.children
  }
}
