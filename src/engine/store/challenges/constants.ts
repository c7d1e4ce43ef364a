/** Page size of every list of challenges. */
export const PER_PAGE_CHALLENGES_LIST = 20

export const challengesConstants = { PER_PAGE_CHALLENGES_LIST }
