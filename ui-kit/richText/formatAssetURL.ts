/** Adds "https:" to the URL of an asset, because the content service sends URLs without a scheme. */
export function formatAssetURL(address: unknown): string {
  if (typeof address !== 'string') return '';
  return address.startsWith('//') ? `https:${address}` : address;
}
