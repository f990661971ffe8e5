/*
 * Draws the logos, background and badges of the rewards pages. The three logos go through
 * `ProgrammeLogo`, which puts a flame beside ZAQ's wordmark, and differ in size and colors. The
 * badges use `LineDrawing` instead, and two of them share one star.
 */
import type { ColorValue } from 'react-native';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { nobixBrandColors } from '../../../theme/colors/nobix';
import { zaqBrandColors } from '../../../theme/colors/zaq';
import { zaqWordmark } from '../logoShapes';
import { LineDrawing } from './LineDrawing';

const FLAME = 'M20 48C10 48 4 41 4 32c0-6 3-11 6-15 1 3 2 5 4 6C14 13 17 5 24 0c-1 13 12 18 12 32 0 9-6 16-16 16z';
/**
 * Drawn around the middle of the 64 by 64 grid. A badge with another middle has to move it.
 */
const STAR = 'm32 17 4.2 8.9 9.8 1.3-7.2 6.7 1.8 9.7-8.6-4.7-8.6 4.7 1.8-9.7-7.2-6.7 9.8-1.3z';

/**
 * `orange` is the palette's `blue`, so a change to that entry recolors the stripes in
 * `TKRPointsEarnedBG`.
 */
const { black, yellow, white, blue: orange } = zaqBrandColors;

function ProgrammeLogo({
  flameColor,
  nameColor,
  ...rest
}: SvgProps & { flameColor: ColorValue; nameColor: ColorValue }) {
  // The scale applies before the shift: a point at x 100 in the wordmark lands at 44 + 13 = 57.
  // The flame ends at 36, which leaves a gap of 8.
  return (
    <Svg viewBox="0 0 128 48" {...rest}>
      <Path d={FLAME} fill={flameColor} />
      <Path d={zaqWordmark.path} fill={nameColor} transform="translate(44 9) scale(0.13)" />
    </Svg>
  );
}

/** In a single color, for the first tab of the rewards page. */
export function TKRRewardsLogo({ color = white, ...rest }: SvgProps) {
  return <ProgrammeLogo width={64} height={24} flameColor={color} nameColor={color} {...rest} />;
}

/** For the dark header above the rewards catalog. */
export function TKRRewardsHeader(props: SvgProps) {
  return <ProgrammeLogo width={107} height={40} flameColor={yellow} nameColor={white} {...props} />;
}

/** For the page about earned points. */
export function TKRPointsEarnedLogo(props: SvgProps) {
  // At a height of 52 the drawing is about 139 wide, so it sits centred with some 17 free on each
  // side.
  return <ProgrammeLogo width={173} height={52} flameColor={yellow} nameColor={white} {...props} />;
}

/** Shown behind the number of earned points. */
export function TKRPointsEarnedBG(props: SvgProps) {
  // Without "none", the picture would keep its proportions and leave gaps on wide screens. Now the
  // stripes stretch with the width and still touch both edges.
  return (
    <Svg width="100%" height={200} viewBox="0 0 390 200" preserveAspectRatio="none" {...props}>
      <Path d="M0 0h390v200H0z" fill={black} />
      <Path d="M10 0h22L0 130V40zM390 70v90l-10 40h-22z" fill={yellow} />
      <Path d="M42 0h8L0 200v-32zM390 0v32l-42 168h-8z" fill={orange} />
    </Svg>
  );
}

/** Despite its name, a star. Shown beside the bag's hint about promo codes and rewards. */
export function RewardProductIcon(props: SvgProps) {
  return (
    <LineDrawing ink={black} size={40} {...props}>
      <Circle cx={32} cy={32} r={29} fill={yellow} stroke="none" />
      <Path d={STAR} fill={black} />
    </LineDrawing>
  );
}

/** Shown to guests, and for an empty list of rewards. */
export function NobixRewardBadge(props: SvgProps) {
  // The dashes of 0.1 become round dots through the line ends from `LineDrawing`. The star moves
  // up by 4.5 because this badge's middle is at y 27, not 32.
  return (
    <LineDrawing ink={nobixBrandColors.midnight} size={120} {...props}>
      <Path d="M21 45 15 60l9-2 5 4 3-11 3 11 5-4 9 2-6-15z" fill={nobixBrandColors.frost} />
      <Circle cx={32} cy={27} r={24} fill={nobixBrandColors.cherry} />
      <Circle cx={32} cy={27} r={18.5} stroke={white} strokeWidth={1.2} strokeDasharray="0.1 3.5" />
      <Path d={STAR} fill={nobixBrandColors.lemonade} stroke="none" transform="translate(0 -4.5)" />
    </LineDrawing>
  );
}

export function NotificationBell(props: SvgProps) {
  // The clapper comes first, so the bell, which ends at y 50, hides its upper part.
  return (
    <LineDrawing ink={nobixBrandColors.midnight} size={120} {...props}>
      <Circle cx={32} cy={52} r={6} fill={nobixBrandColors.frost} />
      <Path d="M32 5v5M10 50c5-5 6-10 6-23a16 17 0 0 1 32 0c0 13 1 18 6 23z" fill={nobixBrandColors.lemonade} />
      <Path d="M4 26c0-6 2-11 6-15M23 27c0-4 2-8 6-9" />
      <Circle cx={48} cy={16} r={8} fill={nobixBrandColors.cherry} />
    </LineDrawing>
  );
}
