import { toColor } from '@corvane/platform';
import { htmlToText } from '../../rules/values/htmlToText';
import { isRecord } from '../../rules/values/isRecord';
import {
  all,
  either,
  flag,
  listOf,
  nothing,
  number,
  recordOf,
  type Shape,
  shownText,
  text,
  wholeRecord,
} from './shape';

// What editors write. A field of the wrong kind costs only itself: the rest of the page stands. `createBaseQuery` has already
// removed the HTML, also from addresses and from fields that are not listed here, but not from rich texts. `shownText` takes
// the words of those too.

const textFields = (...names: string[]) => recordOf(all(text, ...names));
const shownTextFields = (...names: string[]) => recordOf(all(shownText, ...names));

/** Editors leave out the scheme: "www.brand.example", and the content service "//cdn.example/guide.pdf". */
const address: Shape = (value, reportLeftOut) => {
  const written = text(value, reportLeftOut);
  return typeof written === 'string' ? written.replace(/^\/\/|^(?=www\.)/i, 'https://') : undefined;
};

/** One that can't be read is left out, so that the default shows. */
export const color: Shape = (value) => {
  // A color of digits alone may come as a number, which has lost its zeros at the start.
  const written = typeof value === 'number' ? String(value).padStart(6, '0') : value;
  return typeof written === 'string' ? written && toColor(written) : undefined;
};

/** A picture's address, which some servers put into a record. */
const picture: Shape = (value, reportLeftOut) =>
  text(isRecord(value) ? (value.uri ?? value.url ?? '') : value, reportLeftOut);

const pictureWith =
  (name: 'uri' | 'url'): Shape =>
  (value, reportLeftOut) => {
    const address = picture(value, reportLeftOut);
    return address === undefined ? undefined : { [name]: address };
  };

const items = (entry: Shape) => recordOf({ items: listOf(entry) });

const richTextNode: Shape = (...args) => richTextFields(...args);
const richTextFields = recordOf({
  ...all(text, 'nodeType', 'value'),
  content: listOf(richTextNode),
  marks: listOf(textFields('type')),
  data: recordOf({ target: recordOf() }),
});

/** It may come as a plain text. */
export const richText: Shape = (value, reportLeftOut) => {
  if (typeof value !== 'string') return richTextNode(value, reportLeftOut);
  const content = [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value: htmlToText(value) }] }];
  return value ? { nodeType: 'document', content } : null;
};

const link = recordOf({ navigation: textFields('name'), additionalData: recordOf({ nameInUrl: address }) });

const tiles = recordOf({
  title: shownText,
  cards: listOf(
    recordOf({
      image: picture,
      id: text,
      ...all(shownText, 'title', 'subtitle', 'description', 'descriptionDetails', 'legalText'),
      ...all(shownText, 'primaryCTAText', 'secondaryCTAText'),
      ...all(link, 'primaryCTAAction', 'secondaryCTAAction'),
      badge: shownTextFields('title'),
    }),
  ),
});

const benefits = listOf(recordOf({ icon: picture, ...all(shownText, 'title', 'message') }));
const closing = {
  ...all(shownText, 'bottomText', 'bottomMessage', 'bottomLinkText', 'ctaText'),
  bottomLink: address,
};

const experiences = listOf(
  recordOf({
    logo: picture,
    link: address,
    ...all(shownText, 'heading', 'bodyText', 'linkText'),
    experienceCardModal: shownTextFields('title', 'message', 'bottomText', 'buttonText'),
  }),
);

const communicationModal = recordOf({
  priority: number,
  id: text,
  ...all(shownText, 'heading', 'subHeading', 'bodyText', 'subText'),
  ...all(picture, 'logo', 'backgroundImage'),
  backgroundColor: color,
  dateRange: textFields('startDate', 'endDate'),
  linkWithExtraModal: recordOf({
    linkText: shownText,
    modal: recordOf({ ...all(shownText, 'heading', 'subHeading'), items: benefits, ...closing }),
  }),
  buttons: listOf(recordOf({ text: shownText, ctaLink: link })),
});

export const sodiumWarnings = items(
  recordOf({ ...all(text, 'type', 'iconName', 'iconUrl'), messageText: shownText, richText }),
);

/** The texts, pictures and links of home, menu, checkout and rewards. */
export const assembledContent = recordOf({
  homeMainBanner: recordOf({
    ...all(shownText, 'title', 'secondaryTitle', 'description', 'ctaText1', 'ctaSubtext2', 'ctaText2'),
    // The background may be one of the app's colors by its name, such as "gray1".
    ...all(text, 'backgroundColor', 'bannerCTAType'),
    bannerTextColor: color,
    ...all(pictureWith('uri'), 'backgroundImage', 'bannerLogo'),
    ...all(link, 'ctaLink1', 'ctaLink2'),
  }),
  ...all(tiles, 'whatsNew', 'exploreMore', 'nationalPromotions'),
  signUpBanner: recordOf({ icon: pictureWith('uri'), ...all(shownText, 'titleText', 'descriptionText', 'buttonText') }),
  ...all(richText, 'caloriesLegal', 'pdpBottomCaloriesDisclaimer'),
  sodiumWarningData: sodiumWarnings,
  mobileAppIngredientsPdfV2: recordOf({ link: address, title: shownText }),
  defaultAvatarImage: picture,
  ...all(recordOf({ message: richText }), 'pickupInfo', 'deliveryInfo'),
  pickupOptions: items(
    recordOf({
      enabled: flag,
      serviceType: text,
      ...all(shownText, 'title', 'description'),
      image: pictureWith('url'),
    }),
  ),
  tierMemberStatus: items(
    recordOf({
      ...all(picture, 'logo', 'headingIcon'),
      tier: text,
      ...all(shownText, 'heading', 'subheading', 'topMessage'),
      bodyItems: benefits,
      ...closing,
    }),
  ),
  communicationModals: items(communicationModal),
  redeemPointsModal: items(
    recordOf({ image: picture, ...all(shownText, 'title', 'subtitle', 'pointsMessage', 'ctaText') }),
  ),
  experienceBlocks: listOf(recordOf({ id: text, title: shownText, experiences })),
  constants: recordOf({
    data: listOf(
      either(
        nothing,
        wholeRecord({ name: text, repeater: listOf(wholeRecord({ key: text, value: text }, 'key', 'value')) }),
      ),
    ),
  }),
});

export const promoCards = listOf(
  recordOf({
    ...all(picture, 'backgroundImage', 'icon'),
    buttonLinkType: text,
    ...all(shownText, 'title', 'description', 'buttonText'),
    buttonLink: recordOf({ ...all(text, 'routeName', 'screenName'), url: address }),
  }),
);

export const alertBanner = recordOf({
  text: shownText,
  ...all(color, 'backgroundColor', 'textColor'),
  ...all(flag, 'showGlobalAlertBanner', 'isDismissible', 'showOnCheckout'),
});

export const serviceDetails = recordOf({
  ...all(shownText, 'fullServiceTitle', 'fullServiceDescription', 'goServiceTitle', 'goServiceDescription'),
  ...all(picture, 'fullServiceAssetUrl', 'goServiceAssetUrl'),
});

export const guestRewards = recordOf({
  ...all(shownText, 'title', 'subtitle'),
  ...all(pictureWith('url'), 'backgroundImage', 'mainIcon'),
  infoCards: listOf(recordOf({ ...all(shownText, 'title', 'description'), icon: pictureWith('url') })),
  learnMore: recordOf({ title: shownText, url: address }),
});
