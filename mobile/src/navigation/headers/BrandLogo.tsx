import type { SvgProps } from 'react-native-svg';
import { BrandLogoDrawing } from '../../assets/images/brandImages';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

const SIZE = byBrand({ [BRAND_IDS.ZAQ]: 40, [BRAND_IDS.Nobix]: 56 }, 32);

export const BrandLogo = (props: SvgProps) => <BrandLogoDrawing width={SIZE} height={SIZE} {...props} />;
