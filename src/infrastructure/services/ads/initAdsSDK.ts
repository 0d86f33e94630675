/** Starts the ads library. There is nothing to start until ads are shown. */
export async function initAdsSDK(): Promise<void> {}
