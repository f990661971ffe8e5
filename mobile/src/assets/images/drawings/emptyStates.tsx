/*
 * Draws the pictures for empty lists of orders and favorites, on the grid of `LineDrawing`. The
 * two location pins share their outlines and differ only in colors.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { mervosBrandColors } from '../../../theme/colors/mervos';
import { nobixBrandColors } from '../../../theme/colors/nobix';
import { zaqBrandColors } from '../../../theme/colors/zaq';
import { LineDrawing } from './LineDrawing';

export function NobixEmptyOrders(props: SvgProps) {
  // Six steps of 6 form the receipt's torn lower edge, 36 wide like its top. The magnifying glass
  // comes later and covers the receipt's right side.
  return (
    <LineDrawing ink={nobixBrandColors.midnight} size={76} {...props}>
      <Path d="M12 5h36v54l-6-4-6 4-6-4-6 4-6-4-6 4z" fill={nobixBrandColors.frostbite} />
      <Path d="M20 17h20M20 25h20M20 33h10" />
      <Circle cx={48} cy={42} r={10} fill={nobixBrandColors.frost} />
      <Path d="m55.5 49.5 6 6" />
    </LineDrawing>
  );
}

/** Also for favorite products. */
export function MervosEmptyFavoriteLocation(props: SvgProps) {
  // The pin has no fill of its own, so it takes "none" from `LineDrawing` and the background shows
  // through.
  return (
    <LineDrawing ink={mervosBrandColors.redDark} size={47} {...props}>
      <Path d="M32 61C18 47 11 37 11 26a21 21 0 0 1 42 0c0 11-7 21-21 35z" />
      <Path
        d="M32 36c-6-4-9-7-9-11 0-5 7-7 9-2 2-5 9-3 9 2 0 4-3 7-9 11z"
        fill={mervosBrandColors.passionRed}
        stroke="none"
      />
    </LineDrawing>
  );
}

/** Also for favorite products. */
export function ZAQEmptyFavoriteLocation(props: SvgProps) {
  // Both paths repeat those of the Mervos pin, so a new shape must be changed in both places.
  return (
    <LineDrawing ink={zaqBrandColors.black} size={47} {...props}>
      <Path d="M32 61C18 47 11 37 11 26a21 21 0 0 1 42 0c0 11-7 21-21 35z" fill={zaqBrandColors.yellow} />
      <Path d="M32 36c-6-4-9-7-9-11 0-5 7-7 9-2 2-5 9-3 9 2 0 4-3 7-9 11z" fill={zaqBrandColors.black} stroke="none" />
    </LineDrawing>
  );
}
