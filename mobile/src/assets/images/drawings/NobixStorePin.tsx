import Svg, { Path, type SvgProps } from 'react-native-svg';
import { nobixBrandColors } from '../../../theme/colors/nobix';

/** `MapPin` writes the restaurant's position in the list on the pin. */
export function NobixStorePin(props: SvgProps) {
  return (
    <Svg width={34} height={42} viewBox="0 0 34 42" {...props}>
      <Path
        d="M17 41C7 32 1 25 1 17a16 16 0 0 1 32 0c0 8-6 15-16 24z"
        fill={nobixBrandColors.midnight}
        stroke={nobixBrandColors.white}
        strokeWidth={1.5}
      />
    </Svg>
  );
}
