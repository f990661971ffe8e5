import type { ECommunicationModalType, ECTAType, ExperienceBlockType } from '../enums/content';
import type { Tier } from '../enums/loyalty';
import type { AppLinkCta } from './content';

export type BenefitItem = { icon?: string; title?: string; message?: string };

/** The content of the modal about a tier of the rewards program, or about the customer's points. */
export type TierModalContent = {
  tier?: Tier | 'POINTS_SUMMARY';
  logo?: string;
  headingIcon?: string;
  heading?: string;
  subheading?: string;
  topMessage?: string;
  bodyItems?: BenefitItem[];
  bottomMessage?: string;
  bottomLinkText?: string;
  /** A URL, or a path on the brand's website. */
  bottomLink?: string;
  ctaText?: string;
};

/** The list of a member's benefits. A link in a `CommunicationModalContent` opens it. */
export type BenefitsModalContent = {
  /** Not a text, but the URL of an image. */
  heading?: string;
  subHeading?: string;
  items?: BenefitItem[];
  bottomText?: string;
  bottomLinkText?: string;
  bottomLink?: string;
  ctaText?: string;
};

/** A message about the rewards program, for example about an unredeemed certificate. */
export type CommunicationModalContent = {
  id: ECommunicationModalType;
  /** Only the modal with the highest priority opens. Without a priority, a modal never opens by itself. */
  priority?: number;
  /** When the modal may open by itself. Dates without a time zone are in UTC. */
  dateRange?: { startDate?: string; endDate?: string };
  heading?: string;
  subHeading?: string;
  bodyText?: string;
  subText?: string;
  logo?: string;
  backgroundImage?: string;
  backgroundColor?: string;
  linkWithExtraModal?: { linkText?: string; modal?: BenefitsModalContent };
  buttons?: { type: ECTAType; text: string; ctaLink?: AppLinkCta | null }[];
};

/** The content of the modal that opens after the customer has bought a certificate with points. */
export type RedeemPointsContent = {
  title?: string;
  subtitle?: string;
  /** The app replaces "{points}" in this text with the number of points that the customer has spent. */
  pointsMessage?: string;
  ctaText?: string;
  image?: string;
};

export type ExperienceModalContent = { title?: string; message?: string; bottomText?: string; buttonText?: string };

/** An event or a product that the rewards page presents to members, with a link to its web page. */
export type Experience = {
  logo?: string;
  heading?: string;
  bodyText?: string;
  link?: string;
  linkText?: string;
  experienceCardModal?: ExperienceModalContent;
};

export type ExperienceBlock = { id: ExperienceBlockType; title?: string; experiences?: Experience[] };

/** The content of the rewards page for customers who aren't signed in. `Nobix` has another page for them. */
export type GuestRewardsPageContent = {
  backgroundImage?: { url?: string };
  mainIcon?: { url?: string };
  title?: string;
  subtitle?: string;
  infoCards?: { title?: string; icon?: { url?: string }; description?: string }[];
  learnMore?: { title?: string; url?: string };
};
