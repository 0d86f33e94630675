/** What a browser plays for ads and consent, by keys of its local storage. One that keeps no site data plays nothing. */
export function simulatedSetting(key: string) {
  try {
    return localStorage.getItem(key)
  } catch {
    return null
  }
}
