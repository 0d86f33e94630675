/** Marks a title for screen readers; without a level the browser takes it for the page's own. */
export const heading = (level: number) => ({ role: 'heading', 'aria-level': level }) as const
