import Svg, { Path, type SvgProps } from 'react-native-svg';
import { mervosBrandColors } from '../../../theme/colors/mervos';
import { nobixBrandColors } from '../../../theme/colors/nobix';
import { zaqBrandColors } from '../../../theme/colors/zaq';
import { type LogoShape, mervosMark, mervosWordmark, nobixWordmark, zaqMark, zaqWordmark } from '../logoShapes';

function logo(shape: LogoShape, ownColor: string, ownHeight: number) {
  const ownWidth = Math.round((ownHeight * shape.width) / shape.height);
  return function Logo({ fill = ownColor, ...rest }: SvgProps) {
    return (
      <Svg width={ownWidth} height={ownHeight} viewBox={`0 0 ${shape.width} ${shape.height}`} {...rest}>
        <Path d={shape.path} fill={fill} />
      </Svg>
    );
  };
}

export const MervosLogoDrawing = logo(mervosMark, mervosBrandColors.mediumRed, 32);
export const LogoZAQ = logo(zaqMark, zaqBrandColors.black, 40);
export const LogoNobix = logo(nobixWordmark, nobixBrandColors.cherry, 24);
export const ZaqTextLogo = logo(zaqWordmark, zaqBrandColors.black, 56);

export const VerifierLogoMervos = logo(mervosWordmark, mervosBrandColors.mediumRed, 28);
export const VerifierLogoZAQ = logo(zaqWordmark, zaqBrandColors.black, 40);
export const VerifierLogoNobix = logo(nobixWordmark, nobixBrandColors.cherry, 32);
