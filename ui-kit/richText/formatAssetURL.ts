/** Adds "https:" to a URL such as "//images.example/a.png", because the content service leaves out the scheme. */
export function formatAssetURL(address: unknown): string {
  if (typeof address !== 'string') return '';
  return address.startsWith('//') ? `https:${address}` : address;
}
