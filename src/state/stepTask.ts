/**
 * What the system runs in the background to send the day's steps. No step service is connected yet,
 * so there is nothing to send.
 */
export const googleFitBackgroundTask = async (): Promise<void> => {}
