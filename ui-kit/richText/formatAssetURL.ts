/** The content service hands out the addresses of its assets without a scheme. */
export function formatAssetURL(address: unknown): string {
  if (typeof address !== 'string') return '';
  return address.startsWith('//') ? `https:${address}` : address;
}
