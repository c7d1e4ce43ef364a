import { Component, type ErrorInfo, type ReactNode } from 'react'
import { reportError, type ReportDetails } from './crashReports'

interface CrashBoundaryProps {
  children: ReactNode
  /** Draws what stands in place of the children after they have failed. */
  fallback: () => ReactNode
  /** Go out with the report. */
  tags?: ReportDetails['tags']
}

/** Catches what fails while it is drawn, reports it and draws something else. */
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
