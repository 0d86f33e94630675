/** Notifications name sections more loosely than the menu: "Deportes" also means "trevandal-deportes". */
export const isSameSection = (one: string, other: string) => one.includes(other) || other.includes(one)
