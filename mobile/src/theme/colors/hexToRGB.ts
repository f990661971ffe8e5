/** "#FF0000" becomes "rgb(255, 0, 0)", or with an opacity "rgba(255, 0, 0, 0.6)". An opacity of 0 is ignored. */
export function hexToRGB(hex: string, opacity?: number): string {
  const channels = [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16)).join(', ');
  return opacity ? `rgba(${channels}, ${opacity})` : `rgb(${channels})`;
}
