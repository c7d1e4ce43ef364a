import { box } from '@/shell/ui'

export const RaceButtonContainer = box({
  alignItems: 'center',
  justifyContent: 'center',
  marginVertical: 8,
  width: '100%',
})
