/*
 * Draws three beer taps, each above a full glass, as a decoration that fills its frame and is
 * cropped where the proportions differ.
 */
import Svg, { G, Path, Rect, type SvgProps } from 'react-native-svg';
import { zaqBrandColors as zaq } from '../../../theme/colors/zaq';

/**
 * The x values are the middles of the taps, 90 apart around the picture's middle at 175. They also
 * serve as React keys, so they must differ.
 */
const TAPS = [
  { x: 85, beer: zaq.yellow },
  { x: 175, beer: zaq.blue },
  { x: 265, beer: zaq.brown },
];

/** Shown above a store's list of beers on tap. */
export function LocalTapListPromoImage(props: SvgProps) {
  // Later shapes cover earlier ones. The glasses end at 136 + 80 = 216, where the counter begins.
  return (
    <Svg aria-hidden viewBox="0 0 350 244" preserveAspectRatio="xMidYMid slice" {...props}>
      <Rect width={350} height={244} fill={zaq.black} />
      <Rect y={70} width={350} height={14} fill={zaq.grey4} />
      <Rect y={216} width={350} height={28} fill={zaq.grey6} />
      {TAPS.map(({ x, beer }) => (
        <G key={x} transform={`translate(${x} 0)`}>
          <Path d="M-10 26a10 10 0 0 1 20 0L5 64H-5z" fill={zaq.yellow} />
          <Path d="M-11 62h22v28l-6 6v12H-5V96l-6-6z" fill={zaq.grey2} />
          <Path d="M-28 136h56l-8 80h-40z" fill={beer} stroke={zaq.grey1} strokeWidth={3} strokeLinejoin="round" />
          <Path d="M-29 146a11 11 0 0 1 8-19 15 15 0 0 1 25-3 14 14 0 0 1 19 4 10 10 0 0 1 6 18z" fill={zaq.white} />
          <Path d="M-15 158l4 44" stroke={zaq.white} strokeOpacity={0.5} strokeWidth={4} strokeLinecap="round" />
        </G>
      ))}
    </Svg>
  );
}
