/** What the More menu shows of the home tab. */
export { RatingFeedbackModal } from './RatingFeedbackModal'
