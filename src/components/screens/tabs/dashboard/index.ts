/** The part of the home tab that the More menu uses. */
export { RatingFeedbackModal } from './RatingFeedbackModal'
