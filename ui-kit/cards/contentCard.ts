import type { ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { defineStyles } from '../theme/useThemed';

export enum EBannerNames {
  BannerPrimary = 'BannerPrimary',
  BannerSecondary = 'BannerSecondary',
}

/** The look of both cards comes wholly from the theme. */
export const contentCardStyles = defineStyles({
  wrapper: {},
  image: {},
  content: {},
  title: {},
  textWrapper: {},
  viewDetails: {},
  viewDetailsText: {},
  button: {},
  buttonText: {},
});

/** Marketing content writes its sizes as texts. */
export type FontSize = number | string;

export const sizeOr = (size: FontSize | undefined, defaultSize: number) => Number(size) || defaultSize;

/** The colours are literal ones. */
export interface ContentCardProps extends ViewProps {
  url?: string;
  description?: string;
  descriptionFontSize?: FontSize;
  descriptionFontColor?: string;
  linkText?: string;
  linkFontSize?: FontSize;
  linkFontColor?: string;
  linkBackgroundColor?: string;
  /** What the link leads to; it is drawn only when there are both. */
  cardDetailsTitle?: string;
  cardDetailsDescription?: string;
  showButton?: boolean;
  buttonText?: string;
  buttonFontSize?: FontSize;
  buttonFontColor?: string;
  buttonBackgroundColor?: string;
  badgeText?: string;
  badgeFontSize?: FontSize;
  badgeFontColor?: string;
  badgeBackgroundColor?: string;
  onLinkClick?: () => void;
  onCtaClick?: () => void;
  styles?: StylesOf<typeof contentCardStyles>;
}

export const hasDetailsLink = ({ linkText, cardDetailsTitle, cardDetailsDescription }: ContentCardProps) =>
  Boolean(linkText && cardDetailsTitle && cardDetailsDescription);
