/**
 * Converts "#FF0000" to "rgb(255, 0, 0)", or with an opacity to "rgba(255, 0, 0, 0.6)". With an opacity of 0, the color
 * is opaque, not transparent.
 */
export function hexToRGB(hex: string, opacity?: number): string {
  const channels = [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16)).join(', ');
  return opacity ? `rgba(${channels}, ${opacity})` : `rgb(${channels})`;
}
