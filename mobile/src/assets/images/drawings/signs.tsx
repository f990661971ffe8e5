/*
 * Draws small signs and icons that several pages share. The warnings and the link icon have their
 * own small grids, while the rest use the 64 by 64 grid of `LineDrawing`. Most colors are fixed,
 * but `ExternalLinkIcon` takes its color from the caller.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { colors } from '../../../theme/colors/colors';
import { mervosBrandColors } from '../../../theme/colors/mervos';
import { nobixBrandColors } from '../../../theme/colors/nobix';
import { zaqBrandColors } from '../../../theme/colors/zaq';
import { LineDrawing } from './LineDrawing';

/** Other brands use this icon, too. */
export function WarningIconMervos(props: SvgProps) {
  // The dot is a line of 0.1 that shows only because of its round ends. With a width of 2, it
  // becomes a dot about 2 wide.
  return (
    <Svg width={18} height={18} viewBox="0 0 18 18" {...props}>
      <Path
        d="M7.7 1.8a1.5 1.5 0 0 1 2.6 0l7.5 13a1.5 1.5 0 0 1-1.3 2.2h-15a1.5 1.5 0 0 1-1.3-2.2z"
        fill={mervosBrandColors.errorSecondary}
      />
      <Path d="M9 6v4.5M9 13.6v.1" stroke={colors.white} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}

/** A circle with an exclamation mark. */
export function WarningIconZaq(props: SvgProps) {
  return (
    <Svg width={18} height={18} viewBox="0 0 18 18" {...props}>
      <Circle cx={9} cy={9} r={9} fill={zaqBrandColors.red} />
      <Path d="M9 4.5V10M9 13.4v.1" stroke={colors.white} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}

/** The letter "i" in a circle. */
export function Informational(props: SvgProps) {
  // The ring has no fill and stays transparent inside. Only the dot of the "i" is filled.
  return (
    <LineDrawing ink={colors.black} size={60} {...props}>
      <Circle cx={32} cy={32} r={29} />
      <Path d="M27 28h5v18m-6 0h12" />
      <Circle cx={31.5} cy={19} r={1.5} fill={colors.black} />
    </LineDrawing>
  );
}

export function ExternalLinkIcon({ color = colors.black, ...rest }: SvgProps) {
  // `color` is taken out of the props to become the stroke. Without one, the icon is black.
  return (
    <Svg width={14} height={14} viewBox="0 0 14 14" {...rest}>
      <Path
        d="M6 2.5H1.5v10h10V8M8.5 1.5h4v4m0-4L6.5 7.5"
        fill="none"
        stroke={color}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** A graduation cap, for the banner about offers for teachers. */
export function TeacherIcon(props: SvgProps) {
  // The board is drawn after the cap's lower part and hides its upper ends at y 30. The tassel
  // starts at y 28, just below the board's edge.
  return (
    <LineDrawing ink={nobixBrandColors.midnight} size={44} {...props}>
      <Path d="M16 30v14c8 8 24 8 32 0V30" fill={nobixBrandColors.frost} />
      <Path d="M32 11 61 25 32 39 3 25z" fill={nobixBrandColors.cherry} />
      <Path d="M56 28v15" />
      <Circle cx={56} cy={46} r={3} fill={nobixBrandColors.lemonade} />
    </LineDrawing>
  );
}

/** For the last message of the onboarding. */
export function SkateIcon(props: SvgProps) {
  // The wheels' tops are at 53 - 6 = 47, exactly on the plate's line. Move the plate and the
  // wheels together.
  return (
    <LineDrawing ink={nobixBrandColors.midnight} size={96} {...props}>
      <Path d="M20 7h17v14c0 5 5 7 13 9 6 1.5 8 6 8 13H18c-2-10 2-16 2-36z" fill={nobixBrandColors.frost} />
      <Path d="M31 14h6m-6 7h6m-1 9 4-3M18 43v4h40v-4M2 20h10M5 28h7M2 36h9" />
      <Circle cx={26} cy={53} r={6} fill={nobixBrandColors.cherry} />
      <Circle cx={50} cy={53} r={6} fill={nobixBrandColors.cherry} />
    </LineDrawing>
  );
}
