import type { ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { defineStyles } from '../theme/useThemed';

export enum EBannerNames {
  BannerPrimary = 'BannerPrimary',
  BannerSecondary = 'BannerSecondary',
}

/** Empty, because the theme styles the cards. */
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

/** A number, or a string such as "16". */
export type FontSize = number | string;

export const fontSizeOr = (size: FontSize | undefined, defaultSize: number) => Number(size) || defaultSize;

/** All colors are CSS colors, not theme tokens. */
export interface ContentCardProps extends ViewProps {
  url?: string;
  description?: string;
  descriptionFontSize?: FontSize;
  descriptionFontColor?: string;
  linkText?: string;
  linkFontSize?: FontSize;
  linkFontColor?: string;
  linkBackgroundColor?: string;
  /** The link to an offer's details is only shown with this title, `cardDetailsDescription` and `linkText`. */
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
