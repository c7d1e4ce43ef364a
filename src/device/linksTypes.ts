export type LinkListener = (link: string) => void
