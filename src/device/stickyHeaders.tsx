/** Given to a `SectionList`, makes its section headers stick to the top. */
export const stickyHeaders = { stickySectionHeadersEnabled: true }
