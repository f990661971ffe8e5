import { toColor } from '@corvane/platform';
import { isRecord } from '../../rules/values/isRecord';
import { all, either, flag, listOf, nothing, number, partial, record, type Shape, shownText, text } from './shape';

// What editors write. A field of the wrong kind costs only itself: the rest of the page stands.

const texts = (...names: string[]) => partial(all(text, ...names));
const shownTexts = (...names: string[]) => partial(all(shownText, ...names));

/** Editors leave out the scheme: "www.brand.example", and the content service "//cdn.example/guide.pdf". */
const address: Shape = (value, leaveOut) => {
  const written = text(value, leaveOut);
  return typeof written === 'string' ? written.replace(/^\/\/|^(?=www\.)/i, 'https://') : undefined;
};

/** One that can't be read is left out, so that the default shows. */
const color: Shape = (value) => (typeof value === 'string' ? value && toColor(value) : undefined);

/** A picture's address, which some servers put into a record. */
const picture: Shape = (value, leaveOut) => text(isRecord(value) ? (value.uri ?? value.url ?? '') : value, leaveOut);

const pictureWith =
  (name: 'uri' | 'url'): Shape =>
  (value, leaveOut) => {
    const address = picture(value, leaveOut);
    return address === undefined ? undefined : { [name]: address };
  };

const items = (entry: Shape) => partial({ items: listOf(entry) });

const richText: Shape = (...args) => richTextFields(...args);
const richTextFields = partial({
  ...all(text, 'nodeType', 'value'),
  content: listOf(richText),
  marks: listOf(texts('type')),
  data: partial({ target: record() }),
});

const link = partial({ navigation: texts('name'), additionalData: partial({ nameInUrl: address }) });

const tiles = partial({
  title: shownText,
  cards: listOf(
    partial({
      image: picture,
      id: text,
      ...all(shownText, 'title', 'subtitle', 'description', 'descriptionDetails', 'legalText'),
      ...all(shownText, 'primaryCTAText', 'secondaryCTAText'),
      ...all(link, 'primaryCTAAction', 'secondaryCTAAction'),
      badge: shownTexts('title'),
    }),
  ),
});

const benefits = listOf(partial({ icon: picture, ...all(shownText, 'title', 'message') }));
const closing = all(shownText, 'bottomText', 'bottomMessage', 'bottomLinkText', 'bottomLink', 'ctaText');

const experiences = listOf(
  partial({
    logo: picture,
    link: address,
    ...all(shownText, 'heading', 'bodyText', 'linkText'),
    experienceCardModal: shownTexts('title', 'message', 'bottomText', 'buttonText'),
  }),
);

const communicationModal = partial({
  priority: number,
  id: text,
  ...all(shownText, 'heading', 'subHeading', 'bodyText', 'subText'),
  ...all(picture, 'logo', 'backgroundImage'),
  backgroundColor: color,
  dateRange: texts('startDate', 'endDate'),
  linkWithExtraModal: partial({
    linkText: shownText,
    modal: partial({ ...all(shownText, 'heading', 'subHeading'), items: benefits, ...closing }),
  }),
  buttons: listOf(partial({ text: shownText, ctaLink: link })),
});

export const sodiumWarnings = items(
  partial({ ...all(text, 'type', 'iconName', 'iconUrl'), messageText: shownText, richText }),
);

/** The texts, pictures and links of home, menu, checkout and rewards. */
export const assembledContent = partial({
  homeMainBanner: partial({
    ...all(shownText, 'title', 'secondaryTitle', 'description', 'ctaText1', 'ctaSubtext2', 'ctaText2'),
    ...all(text, 'backgroundColor', 'bannerCTAType'),
    bannerTextColor: color,
    ...all(pictureWith('uri'), 'backgroundImage', 'bannerLogo'),
    ...all(link, 'ctaLink1', 'ctaLink2'),
  }),
  ...all(tiles, 'whatsNew', 'exploreMore', 'nationalPromotions'),
  signUpBanner: partial({ icon: pictureWith('uri'), ...all(shownText, 'titleText', 'descriptionText', 'buttonText') }),
  ...all(richText, 'caloriesLegal', 'pdpBottomCaloriesDisclaimer'),
  sodiumWarningData: sodiumWarnings,
  mobileAppIngredientsPdfV2: partial({ link: address, title: shownText }),
  defaultAvatarImage: picture,
  ...all(partial({ message: richText }), 'pickupInfo', 'deliveryInfo'),
  pickupOptions: items(
    partial({ enabled: flag, serviceType: text, ...all(shownText, 'title', 'description'), image: pictureWith('url') }),
  ),
  tierMemberStatus: items(
    partial({
      ...all(picture, 'logo', 'headingIcon'),
      tier: text,
      ...all(shownText, 'heading', 'subheading', 'topMessage'),
      bodyItems: benefits,
      ...closing,
    }),
  ),
  communicationModals: items(communicationModal),
  redeemPointsModal: items(
    partial({ image: picture, ...all(shownText, 'title', 'subtitle', 'pointsMessage', 'ctaText') }),
  ),
  experienceBlocks: listOf(partial({ id: text, title: shownText, experiences })),
  constants: partial({
    data: listOf(
      either(nothing, record({ name: text, repeater: listOf(record({ key: text, value: text }, 'key', 'value')) })),
    ),
  }),
});

export const promoCards = listOf(
  partial({
    ...all(picture, 'backgroundImage', 'icon'),
    buttonLinkType: text,
    ...all(shownText, 'title', 'description', 'buttonText'),
    buttonLink: partial({ ...all(text, 'routeName', 'screenName'), url: address }),
  }),
);

export const alertBanner = partial({
  text: shownText,
  ...all(color, 'backgroundColor', 'textColor'),
  ...all(flag, 'showGlobalAlertBanner', 'isDismissible', 'showOnCheckout'),
});

export const serviceDetails = shownTexts(
  ...['full', 'go'].flatMap((kind) => [`${kind}ServiceTitle`, `${kind}ServiceDescription`, `${kind}ServiceAssetUrl`]),
);

export const guestRewards = partial({
  ...all(shownText, 'title', 'subtitle'),
  ...all(pictureWith('url'), 'backgroundImage', 'mainIcon'),
  infoCards: listOf(partial({ ...all(shownText, 'title', 'description'), icon: pictureWith('url') })),
  learnMore: partial({ title: shownText, url: address }),
});
