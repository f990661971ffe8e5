import Svg, { Path, type SvgProps } from 'react-native-svg';
import { colors } from '../../../theme/colors/colors';
import { nobixBrandColors } from '../../../theme/colors/nobix';

/** Shown below the "added to bag" toast, pointing at the bag's tab. */
export function Pointer(props: SvgProps) {
  return (
    <Svg width={20} height={10} viewBox="0 0 20 10" {...props}>
      <Path d="M0 0h20L10 10z" fill={colors.white} />
    </Svg>
  );
}

/** Like `Pointer`, with the toast's grey border. */
export function NobixPointer(props: SvgProps) {
  return (
    <Svg width={20} height={11} viewBox="0 0 20 11" {...props}>
      <Path d="M0 0h20L10 10z" fill={colors.white} />
      <Path d="M0 .5 10 10 20 .5" fill="none" stroke={nobixBrandColors.grey4} />
    </Svg>
  );
}
