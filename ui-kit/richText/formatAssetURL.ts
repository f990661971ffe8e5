/**
 * Adds "https:" to a URL such as "//images.example/a.png", because the content service sends the URLs of its files
 * without a scheme. Returns an empty string if there is no URL.
 */
export function formatAssetURL(address: unknown): string {
  if (typeof address !== 'string') return '';
  return address.startsWith('//') ? `https:${address}` : address;
}
