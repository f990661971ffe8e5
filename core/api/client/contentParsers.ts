import { toColor } from '@corvane/platform';
import { htmlToText } from '../../rules/values/htmlToText';
import { isRecord } from '../../rules/values/isRecord';
import {
  anyOf,
  boolean,
  displayString,
  emptyBody,
  fieldsOfType,
  listOf,
  number,
  type Parser,
  recordOf,
  strictRecord,
  string,
} from './parsers';

// These parsers are for content that editors write. They omit invalid parts, because the rest is still useful.

/** For strings that the app doesn't show, such as dates. For shown texts, use `shownTextFields`. */
const textFields = (...names: string[]) => recordOf(fieldsOfType(string, ...names));
/** Converts the named fields to plain strings, even from rich text. */
const shownTextFields = (...names: string[]) => recordOf(fieldsOfType(displayString, ...names));

/** Adds the missing "https://" to URLs such as "www.brand.example" and "//cdn.example/guide.pdf". */
const url: Parser = (value, reportOmitted) => {
  const written = string(value, reportOmitted);
  return typeof written === 'string' ? written.replace(/^\/\/|^(?=www\.)/i, 'https://') : undefined;
};

/** Converts a color such as "FFF" or "White" to a string that React Native accepts. */
export const color: Parser = (value) => {
  // The color "001122" may come as the number 1122.
  const written = typeof value === 'number' ? String(value).padStart(6, '0') : value;
  return typeof written === 'string' ? written && toColor(written) : undefined;
};

const imageUrl: Parser = (value, reportOmitted) =>
  string(isRecord(value) ? (value.uri ?? value.url ?? '') : value, reportOmitted);

const imageRecord =
  (name: 'uri' | 'url'): Parser =>
  (value, reportOmitted) => {
    const parsed = imageUrl(value, reportOmitted);
    return parsed === undefined ? undefined : { [name]: parsed };
  };

const items = (entry: Parser) => recordOf({ items: listOf(entry) });

const richTextNode: Parser = (...args) => richTextFields(...args);
const richTextFields = recordOf({
  ...fieldsOfType(string, 'nodeType', 'value'),
  content: listOf(richTextNode),
  marks: listOf(textFields('type')),
  data: recordOf({ target: recordOf() }),
});

/** Also accepts a plain string, and converts it to rich text. */
export const richText: Parser = (value, reportOmitted) => {
  if (typeof value !== 'string') return richTextNode(value, reportOmitted);
  const content = [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value: htmlToText(value) }] }];
  return value ? { nodeType: 'document', content } : null;
};

const link = recordOf({ navigation: textFields('name'), additionalData: recordOf({ nameInUrl: url }) });

const tiles = recordOf({
  title: displayString,
  cards: listOf(
    recordOf({
      image: imageUrl,
      id: string,
      ...fieldsOfType(displayString, 'title', 'subtitle', 'description', 'descriptionDetails', 'legalText'),
      ...fieldsOfType(displayString, 'primaryCTAText', 'secondaryCTAText'),
      ...fieldsOfType(link, 'primaryCTAAction', 'secondaryCTAAction'),
      badge: shownTextFields('title'),
    }),
  ),
});

const benefits = listOf(recordOf({ icon: imageUrl, ...fieldsOfType(displayString, 'title', 'message') }));
const closing = {
  ...fieldsOfType(displayString, 'bottomText', 'bottomMessage', 'bottomLinkText', 'ctaText'),
  bottomLink: url,
};

const experiences = listOf(
  recordOf({
    logo: imageUrl,
    link: url,
    ...fieldsOfType(displayString, 'heading', 'bodyText', 'linkText'),
    experienceCardModal: shownTextFields('title', 'message', 'bottomText', 'buttonText'),
  }),
);

const communicationModal = recordOf({
  priority: number,
  id: string,
  ...fieldsOfType(displayString, 'heading', 'subHeading', 'bodyText', 'subText'),
  ...fieldsOfType(imageUrl, 'logo', 'backgroundImage'),
  backgroundColor: color,
  dateRange: textFields('startDate', 'endDate'),
  linkWithExtraModal: recordOf({
    linkText: displayString,
    modal: recordOf({ ...fieldsOfType(displayString, 'heading', 'subHeading'), items: benefits, ...closing }),
  }),
  buttons: listOf(recordOf({ text: displayString, ctaLink: link })),
});

export const sodiumWarningsParser = items(
  recordOf({ ...fieldsOfType(string, 'type', 'iconName', 'iconUrl'), messageText: displayString, richText }),
);

/** The texts, images and links that editors write for the app's pages. */
export const assembledContentParser = recordOf({
  homeMainBanner: recordOf({
    ...fieldsOfType(displayString, 'title', 'secondaryTitle', 'description', 'ctaText1', 'ctaSubtext2', 'ctaText2'),
    // Don't use `color`, which would reject the names of the app's own colors, such as "gray1".
    ...fieldsOfType(string, 'backgroundColor', 'bannerCTAType'),
    bannerTextColor: color,
    ...fieldsOfType(imageRecord('uri'), 'backgroundImage', 'bannerLogo'),
    ...fieldsOfType(link, 'ctaLink1', 'ctaLink2'),
  }),
  ...fieldsOfType(tiles, 'whatsNew', 'exploreMore', 'nationalPromotions'),
  signUpBanner: recordOf({
    icon: imageRecord('uri'),
    ...fieldsOfType(displayString, 'titleText', 'descriptionText', 'buttonText'),
  }),
  ...fieldsOfType(richText, 'caloriesLegal', 'pdpBottomCaloriesDisclaimer'),
  sodiumWarningData: sodiumWarningsParser,
  mobileAppIngredientsPdfV2: recordOf({ link: url, title: displayString }),
  defaultAvatarImage: imageUrl,
  ...fieldsOfType(recordOf({ message: richText }), 'pickupInfo', 'deliveryInfo'),
  pickupOptions: items(
    recordOf({
      enabled: boolean,
      serviceType: string,
      ...fieldsOfType(displayString, 'title', 'description'),
      image: imageRecord('url'),
    }),
  ),
  tierMemberStatus: items(
    recordOf({
      ...fieldsOfType(imageUrl, 'logo', 'headingIcon'),
      tier: string,
      ...fieldsOfType(displayString, 'heading', 'subheading', 'topMessage'),
      bodyItems: benefits,
      ...closing,
    }),
  ),
  communicationModals: items(communicationModal),
  redeemPointsModal: items(
    recordOf({ image: imageUrl, ...fieldsOfType(displayString, 'title', 'subtitle', 'pointsMessage', 'ctaText') }),
  ),
  experienceBlocks: listOf(recordOf({ id: string, title: displayString, experiences })),
  constants: recordOf({
    data: listOf(
      anyOf(
        emptyBody,
        strictRecord({ name: string, repeater: listOf(strictRecord({ key: string, value: string }, 'key', 'value')) }),
      ),
    ),
  }),
});

/** The promotions on a restaurant's page. */
export const promoCardsParser = listOf(
  recordOf({
    ...fieldsOfType(imageUrl, 'backgroundImage', 'icon'),
    buttonLinkType: string,
    ...fieldsOfType(displayString, 'title', 'description', 'buttonText'),
    buttonLink: recordOf({ ...fieldsOfType(string, 'routeName', 'screenName'), url }),
  }),
);

export const alertBannerParser = recordOf({
  text: displayString,
  ...fieldsOfType(color, 'backgroundColor', 'textColor'),
  ...fieldsOfType(boolean, 'showGlobalAlertBanner', 'isDismissible', 'showOnCheckout'),
});

/** About restaurants with table service ("full service") and without ("go"). */
export const serviceDetailsParser = recordOf({
  ...fieldsOfType(
    displayString,
    'fullServiceTitle',
    'fullServiceDescription',
    'goServiceTitle',
    'goServiceDescription',
  ),
  ...fieldsOfType(imageUrl, 'fullServiceAssetUrl', 'goServiceAssetUrl'),
});

export const guestRewardsPageParser = recordOf({
  ...fieldsOfType(displayString, 'title', 'subtitle'),
  ...fieldsOfType(imageRecord('url'), 'backgroundImage', 'mainIcon'),
  infoCards: listOf(recordOf({ ...fieldsOfType(displayString, 'title', 'description'), icon: imageRecord('url') })),
  learnMore: recordOf({ title: displayString, url }),
});
