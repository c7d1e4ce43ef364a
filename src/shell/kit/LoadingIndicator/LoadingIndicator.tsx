import { Spinner } from './Spinner'

interface LoadingIndicatorProps {
  isLoading?: boolean
  color?: string
  size?: number | 'small' | 'large'
}

export const LoadingIndicator = ({ color, isLoading, size = 'small' }: LoadingIndicatorProps) =>
  isLoading ? <Spinner color={color} size={size} /> : null
