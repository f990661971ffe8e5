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

// What editors write. A field of the wrong kind costs only itself: the rest of the page stands. `createBaseQuery` has already
// removed the HTML, also from addresses and from fields that are not listed here, but not from rich texts. `shownText` takes
// the words of those too.

const textFields = (...names: string[]) => recordOf(fieldsOfType(string, ...names));
const shownTextFields = (...names: string[]) => recordOf(fieldsOfType(displayString, ...names));

/** Editors leave out the scheme: "www.brand.example", and the content service "//cdn.example/guide.pdf". */
const address: Parser = (value, reportLeftOut) => {
  const written = string(value, reportLeftOut);
  return typeof written === 'string' ? written.replace(/^\/\/|^(?=www\.)/i, 'https://') : undefined;
};

/** One that can't be read is left out, so that the default shows. */
export const color: Parser = (value) => {
  // A color of digits alone may come as a number, which has lost its zeros at the start.
  const written = typeof value === 'number' ? String(value).padStart(6, '0') : value;
  return typeof written === 'string' ? written && toColor(written) : undefined;
};

/** A picture's address, which some servers put into a record. */
const picture: Parser = (value, reportLeftOut) =>
  string(isRecord(value) ? (value.uri ?? value.url ?? '') : value, reportLeftOut);

const pictureWith =
  (name: 'uri' | 'url'): Parser =>
  (value, reportLeftOut) => {
    const address = picture(value, reportLeftOut);
    return address === undefined ? undefined : { [name]: address };
  };

const items = (entry: Parser) => recordOf({ items: listOf(entry) });

const richTextNode: Parser = (...args) => richTextFields(...args);
const richTextFields = recordOf({
  ...fieldsOfType(string, 'nodeType', 'value'),
  content: listOf(richTextNode),
  marks: listOf(textFields('type')),
  data: recordOf({ target: recordOf() }),
});

/** It may come as a plain text. */
export const richText: Parser = (value, reportLeftOut) => {
  if (typeof value !== 'string') return richTextNode(value, reportLeftOut);
  const content = [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value: htmlToText(value) }] }];
  return value ? { nodeType: 'document', content } : null;
};

const link = recordOf({ navigation: textFields('name'), additionalData: recordOf({ nameInUrl: address }) });

const tiles = recordOf({
  title: displayString,
  cards: listOf(
    recordOf({
      image: picture,
      id: string,
      ...fieldsOfType(displayString, 'title', 'subtitle', 'description', 'descriptionDetails', 'legalText'),
      ...fieldsOfType(displayString, 'primaryCTAText', 'secondaryCTAText'),
      ...fieldsOfType(link, 'primaryCTAAction', 'secondaryCTAAction'),
      badge: shownTextFields('title'),
    }),
  ),
});

const benefits = listOf(recordOf({ icon: picture, ...fieldsOfType(displayString, 'title', 'message') }));
const closing = {
  ...fieldsOfType(displayString, 'bottomText', 'bottomMessage', 'bottomLinkText', 'ctaText'),
  bottomLink: address,
};

const experiences = listOf(
  recordOf({
    logo: picture,
    link: address,
    ...fieldsOfType(displayString, 'heading', 'bodyText', 'linkText'),
    experienceCardModal: shownTextFields('title', 'message', 'bottomText', 'buttonText'),
  }),
);

const communicationModal = recordOf({
  priority: number,
  id: string,
  ...fieldsOfType(displayString, 'heading', 'subHeading', 'bodyText', 'subText'),
  ...fieldsOfType(picture, 'logo', 'backgroundImage'),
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

/** The texts, pictures and links of home, menu, checkout and rewards. */
export const assembledContentParser = recordOf({
  homeMainBanner: recordOf({
    ...fieldsOfType(displayString, 'title', 'secondaryTitle', 'description', 'ctaText1', 'ctaSubtext2', 'ctaText2'),
    // The background may be one of the app's colors by its name, such as "gray1".
    ...fieldsOfType(string, 'backgroundColor', 'bannerCTAType'),
    bannerTextColor: color,
    ...fieldsOfType(pictureWith('uri'), 'backgroundImage', 'bannerLogo'),
    ...fieldsOfType(link, 'ctaLink1', 'ctaLink2'),
  }),
  ...fieldsOfType(tiles, 'whatsNew', 'exploreMore', 'nationalPromotions'),
  signUpBanner: recordOf({
    icon: pictureWith('uri'),
    ...fieldsOfType(displayString, 'titleText', 'descriptionText', 'buttonText'),
  }),
  ...fieldsOfType(richText, 'caloriesLegal', 'pdpBottomCaloriesDisclaimer'),
  sodiumWarningData: sodiumWarningsParser,
  mobileAppIngredientsPdfV2: recordOf({ link: address, title: displayString }),
  defaultAvatarImage: picture,
  ...fieldsOfType(recordOf({ message: richText }), 'pickupInfo', 'deliveryInfo'),
  pickupOptions: items(
    recordOf({
      enabled: boolean,
      serviceType: string,
      ...fieldsOfType(displayString, 'title', 'description'),
      image: pictureWith('url'),
    }),
  ),
  tierMemberStatus: items(
    recordOf({
      ...fieldsOfType(picture, 'logo', 'headingIcon'),
      tier: string,
      ...fieldsOfType(displayString, 'heading', 'subheading', 'topMessage'),
      bodyItems: benefits,
      ...closing,
    }),
  ),
  communicationModals: items(communicationModal),
  redeemPointsModal: items(
    recordOf({ image: picture, ...fieldsOfType(displayString, 'title', 'subtitle', 'pointsMessage', 'ctaText') }),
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

export const promoCardsParser = listOf(
  recordOf({
    ...fieldsOfType(picture, 'backgroundImage', 'icon'),
    buttonLinkType: string,
    ...fieldsOfType(displayString, 'title', 'description', 'buttonText'),
    buttonLink: recordOf({ ...fieldsOfType(string, 'routeName', 'screenName'), url: address }),
  }),
);

export const alertBannerParser = recordOf({
  text: displayString,
  ...fieldsOfType(color, 'backgroundColor', 'textColor'),
  ...fieldsOfType(boolean, 'showGlobalAlertBanner', 'isDismissible', 'showOnCheckout'),
});

export const serviceDetailsParser = recordOf({
  ...fieldsOfType(
    displayString,
    'fullServiceTitle',
    'fullServiceDescription',
    'goServiceTitle',
    'goServiceDescription',
  ),
  ...fieldsOfType(picture, 'fullServiceAssetUrl', 'goServiceAssetUrl'),
});

export const guestRewardsParser = recordOf({
  ...fieldsOfType(displayString, 'title', 'subtitle'),
  ...fieldsOfType(pictureWith('url'), 'backgroundImage', 'mainIcon'),
  infoCards: listOf(recordOf({ ...fieldsOfType(displayString, 'title', 'description'), icon: pictureWith('url') })),
  learnMore: recordOf({ title: displayString, url: address }),
});
