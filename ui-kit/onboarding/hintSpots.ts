/** A circle around a button. */
export interface Spot {
  cx: number;
  cy: number;
  r: number;
}

const HEADER_MIDDLE = 26;
const TAB_BAR_MIDDLE = 26;

/** Returns the circles around the profile button, the rewards tab and the bag tab. */
export function getHintSpots(width: number, height: number, topInset: number, bottomInset: number) {
  const tabBar = height - bottomInset - TAB_BAR_MIDDLE;
  // For a bar with five tabs: rewards in the middle, and the bag last.
  return {
    profile: { cx: width - 30, cy: topInset + HEADER_MIDDLE, r: 22 },
    rewards: { cx: width / 2, cy: tabBar, r: 30 },
    bag: { cx: width * 0.9, cy: tabBar, r: 30 },
  };
}

const outlineOf = ({ cx, cy, r }: Spot) =>
  `M${cx - r} ${cy} a${r} ${r} 0 1 0 ${2 * r} 0 a${r} ${r} 0 1 0 ${-2 * r} 0 Z`;

/** An SVG path of a rectangle with round holes. Fill it with `fillRule="evenodd"`. */
export const getPathWithHoles = (width: number, height: number, spots: Spot[]) =>
  `M0 0 H${width} V${height} H0 Z ${spots.map(outlineOf).join(' ')}`;
