import type { ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { defineStyles } from '../theme/useThemed';

/** The keys under which the theme sets the styles and default props of the two marketing cards. */
export enum EBannerNames {
  BannerPrimary = 'BannerPrimary',
  BannerSecondary = 'BannerSecondary',
}

/**
 * The default styles of the two marketing cards, `BannerPrimary` and `BannerSecondary`. All are empty, because the
 * theme styles the cards.
 */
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

/** A font size, as a number or as a string such as "16". */
export type FontSize = number | string;

export const fontSizeOr = (size: FontSize | undefined, defaultSize: number) => Number(size) || defaultSize;

/**
 * The props of the marketing cards `BannerPrimary` and `BannerSecondary`. All colors are CSS colors, not theme tokens
 * such as "primary.main".
 */
export interface ContentCardProps extends ViewProps {
  url?: string;
  description?: string;
  descriptionFontSize?: FontSize;
  descriptionFontColor?: string;
  linkText?: string;
  linkFontSize?: FontSize;
  linkFontColor?: string;
  linkBackgroundColor?: string;
  /**
   * The title of an offer's details, such as "Terms". The card doesn't show the title or the details, so `onLinkClick`
   * must open them. If this title, `cardDetailsDescription` or `linkText` is missing, the card has no link.
   */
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
