/** What an error says, or whatever was thrown as text. */
export const errorText = (error: unknown) => (error as { message?: string } | null)?.message || String(error)
