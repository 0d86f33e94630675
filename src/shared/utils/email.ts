/** Whether a text as typed looks like an e-mail address: a blank around it counts against it. */
export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text)
