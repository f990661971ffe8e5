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
/** ZAQ's symbol, without the brand's name. */
export const LogoZAQ = logo(zaqMark, zaqBrandColors.black, 40);
/** The name "Nobix", for the headers of pages. */
export const LogoNobix = logo(nobixWordmark, nobixBrandColors.cherry, 24);
/** The name "ZAQ", for the loader. */
export const ZaqTextLogo = logo(zaqWordmark, zaqBrandColors.black, 56);

/** For account pages, such as the phone verification. */
export const VerifierLogoMervos = logo(mervosWordmark, mervosBrandColors.mediumRed, 28);
export const VerifierLogoZAQ = logo(zaqWordmark, zaqBrandColors.black, 40);
/** Also shown for an empty list of favorite restaurants. */
export const VerifierLogoNobix = logo(nobixWordmark, nobixBrandColors.cherry, 32);
