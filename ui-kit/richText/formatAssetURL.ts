/** The content service leaves out the scheme: "//images.example/a.png". */
export function formatAssetURL(address: unknown): string {
  if (typeof address !== 'string') return '';
  return address.startsWith('//') ? `https:${address}` : address;
}
