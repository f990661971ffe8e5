import { toColor } from '@corvane/platform';
import { isRecord } from '../../rules/values/isRecord';
import { all, either, flag, listOf, nothing, number, partial, record, type Shape, text } from './shape';

// What editors write; `createBaseQuery` has already removed the HTML. A field of the wrong kind costs only itself: the
// rest of the page stands.

const textFields = (...names: string[]) => partial(all(text, ...names));

/** Editors leave out the scheme: "www.brand.example", and the content service "//cdn.example/guide.pdf". */
const address: Shape = (value, reportLeftOut) => {
  const written = text(value, reportLeftOut);
  return typeof written === 'string' ? written.replace(/^\/\/|^(?=www\.)/i, 'https://') : undefined;
};

/** One that can't be read is left out, so that the default shows. */
const color: Shape = (value) => (typeof value === 'string' ? value && toColor(value) : undefined);

/** A picture's address, which some servers put into a record. */
const picture: Shape = (value, reportLeftOut) =>
  text(isRecord(value) ? (value.uri ?? value.url ?? '') : value, reportLeftOut);

const pictureWith =
  (name: 'uri' | 'url'): Shape =>
  (value, reportLeftOut) => {
    const address = picture(value, reportLeftOut);
    return address === undefined ? undefined : { [name]: address };
  };

const items = (entry: Shape) => partial({ items: listOf(entry) });

const richText: Shape = (...args) => richTextFields(...args);
const richTextFields = partial({
  ...all(text, 'nodeType', 'value'),
  content: listOf(richText),
  marks: listOf(textFields('type')),
  data: partial({ target: record() }),
});

const link = partial({ navigation: textFields('name'), additionalData: partial({ nameInUrl: address }) });

const tiles = partial({
  title: text,
  cards: listOf(
    partial({
      image: picture,
      ...all(text, 'id', 'title', 'subtitle', 'description', 'descriptionDetails', 'legalText'),
      ...all(text, 'primaryCTAText', 'secondaryCTAText'),
      ...all(link, 'primaryCTAAction', 'secondaryCTAAction'),
      badge: textFields('title'),
    }),
  ),
});

const benefits = listOf(partial({ icon: picture, ...all(text, 'title', 'message') }));
const closing = all(text, 'bottomText', 'bottomMessage', 'bottomLinkText', 'bottomLink', 'ctaText');

const experiences = listOf(
  partial({
    logo: picture,
    link: address,
    ...all(text, 'heading', 'bodyText', 'linkText'),
    experienceCardModal: textFields('title', 'message', 'bottomText', 'buttonText'),
  }),
);

const communicationModal = partial({
  priority: number,
  ...all(text, 'id', 'heading', 'subHeading', 'bodyText', 'subText'),
  ...all(picture, 'logo', 'backgroundImage'),
  backgroundColor: color,
  dateRange: textFields('startDate', 'endDate'),
  linkWithExtraModal: partial({
    linkText: text,
    modal: partial({ ...all(text, 'heading', 'subHeading'), items: benefits, ...closing }),
  }),
  buttons: listOf(partial({ text, ctaLink: link })),
});

export const sodiumWarnings = items(partial({ ...all(text, 'type', 'iconName', 'messageText', 'iconUrl'), richText }));

/** The texts, pictures and links of home, menu, checkout and rewards. */
export const assembledContent = partial({
  homeMainBanner: partial({
    ...all(text, 'title', 'secondaryTitle', 'description', 'ctaText1', 'ctaSubtext2', 'ctaText2'),
    // The background may be one of the app's colors by its name, such as "gray1".
    ...all(text, 'backgroundColor', 'bannerCTAType'),
    bannerTextColor: color,
    ...all(pictureWith('uri'), 'backgroundImage', 'bannerLogo'),
    ...all(link, 'ctaLink1', 'ctaLink2'),
  }),
  ...all(tiles, 'whatsNew', 'exploreMore', 'nationalPromotions'),
  signUpBanner: partial({ icon: pictureWith('uri'), ...all(text, 'titleText', 'descriptionText', 'buttonText') }),
  ...all(richText, 'caloriesLegal', 'pdpBottomCaloriesDisclaimer'),
  sodiumWarningData: sodiumWarnings,
  mobileAppIngredientsPdfV2: partial({ link: address, title: text }),
  defaultAvatarImage: picture,
  ...all(partial({ message: richText }), 'pickupInfo', 'deliveryInfo'),
  pickupOptions: items(
    partial({ enabled: flag, ...all(text, 'serviceType', 'title', 'description'), image: pictureWith('url') }),
  ),
  tierMemberStatus: items(
    partial({
      ...all(picture, 'logo', 'headingIcon'),
      ...all(text, 'tier', 'heading', 'subheading', 'topMessage'),
      bodyItems: benefits,
      ...closing,
    }),
  ),
  communicationModals: items(communicationModal),
  redeemPointsModal: items(partial({ image: picture, ...all(text, 'title', 'subtitle', 'pointsMessage', 'ctaText') })),
  experienceBlocks: listOf(partial({ ...all(text, 'id', 'title'), experiences })),
  constants: partial({
    data: listOf(
      either(nothing, record({ name: text, repeater: listOf(record({ key: text, value: text }, 'key', 'value')) })),
    ),
  }),
});

export const promoCards = listOf(
  partial({
    ...all(picture, 'backgroundImage', 'icon'),
    ...all(text, 'title', 'description', 'buttonText', 'buttonLinkType'),
    buttonLink: partial({ ...all(text, 'routeName', 'screenName'), url: address }),
  }),
);

export const alertBanner = partial({
  text,
  ...all(color, 'backgroundColor', 'textColor'),
  ...all(flag, 'showGlobalAlertBanner', 'isDismissible', 'showOnCheckout'),
});

export const serviceDetails = textFields(
  'fullServiceTitle',
  'fullServiceDescription',
  'fullServiceAssetUrl',
  'goServiceTitle',
  'goServiceDescription',
  'goServiceAssetUrl',
);

export const guestRewards = partial({
  ...all(text, 'title', 'subtitle'),
  ...all(pictureWith('url'), 'backgroundImage', 'mainIcon'),
  infoCards: listOf(partial({ ...all(text, 'title', 'description'), icon: pictureWith('url') })),
  learnMore: partial({ title: text, url: address }),
});
