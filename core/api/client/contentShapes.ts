import { all, boolean, either, listOf, nothing, number, partial, record, type Shape, text } from './shape';

// What editors write. A field of the wrong kind costs only itself: the rest of the page stands.

const texts = (...names: string[]) => partial(all(text, ...names));
const items = (entry: Shape) => partial({ items: listOf(entry) });

const richText: Shape = (...args) => richTextFields(...args);
const richTextFields = partial({
  ...all(text, 'nodeType', 'value'),
  content: listOf(richText),
  marks: listOf(texts('type')),
  data: partial({ target: record() }),
});

const link = partial({ navigation: texts('name'), additionalData: texts('nameInUrl') });

const tiles = partial({
  title: text,
  cards: listOf(
    partial({
      ...all(text, 'id', 'image', 'title', 'subtitle', 'description', 'descriptionDetails', 'legalText'),
      ...all(text, 'primaryCTAText', 'secondaryCTAText'),
      ...all(link, 'primaryCTAAction', 'secondaryCTAAction'),
      badge: texts('title'),
    }),
  ),
});

const benefits = listOf(texts('icon', 'title', 'message'));
const closing = all(text, 'bottomText', 'bottomMessage', 'bottomLinkText', 'bottomLink', 'ctaText');

const experiences = listOf(
  partial({
    ...all(text, 'logo', 'heading', 'bodyText', 'link', 'linkText'),
    experienceCardModal: texts('title', 'message', 'bottomText', 'buttonText'),
  }),
);

const communicationModal = partial({
  priority: number,
  ...all(text, 'id', 'heading', 'subHeading', 'bodyText', 'subText', 'logo', 'backgroundImage', 'backgroundColor'),
  dateRange: texts('startDate', 'endDate'),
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
    ...all(text, 'backgroundColor', 'bannerCTAType', 'bannerTextColor'),
    ...all(texts('uri'), 'backgroundImage', 'bannerLogo'),
    ...all(link, 'ctaLink1', 'ctaLink2'),
  }),
  ...all(tiles, 'whatsNew', 'exploreMore', 'nationalPromotions'),
  signUpBanner: partial({ icon: texts('uri'), ...all(text, 'titleText', 'descriptionText', 'buttonText') }),
  ...all(richText, 'caloriesLegal', 'pdpBottomCaloriesDisclaimer'),
  sodiumWarningData: sodiumWarnings,
  mobileAppIngredientsPdfV2: texts('link', 'title'),
  defaultAvatarImage: text,
  ...all(partial({ message: richText }), 'pickupInfo', 'deliveryInfo'),
  pickupOptions: items(
    partial({ enabled: boolean, ...all(text, 'serviceType', 'title', 'description'), image: texts('url') }),
  ),
  tierMemberStatus: items(
    partial({
      ...all(text, 'tier', 'logo', 'headingIcon', 'heading', 'subheading', 'topMessage'),
      bodyItems: benefits,
      ...closing,
    }),
  ),
  communicationModals: items(communicationModal),
  redeemPointsModal: items(texts('title', 'subtitle', 'pointsMessage', 'ctaText', 'image')),
  experienceBlocks: listOf(partial({ ...all(text, 'id', 'title'), experiences })),
  constants: partial({
    data: listOf(
      either(nothing, record({ name: text, repeater: listOf(record({ key: text, value: text }, 'key', 'value')) })),
    ),
  }),
});

export const promoCards = listOf(
  partial({
    ...all(text, 'backgroundImage', 'icon', 'title', 'description', 'buttonText', 'buttonLinkType'),
    buttonLink: texts('routeName', 'screenName', 'url'),
  }),
);

export const alertBanner = texts('text', 'backgroundColor', 'textColor');

export const serviceDetails = texts(
  ...['full', 'go'].flatMap((kind) => [`${kind}ServiceTitle`, `${kind}ServiceDescription`, `${kind}ServiceAssetUrl`]),
);

export const guestRewards = partial({
  ...all(text, 'title', 'subtitle'),
  ...all(texts('url'), 'backgroundImage', 'mainIcon'),
  infoCards: listOf(partial({ ...all(text, 'title', 'description'), icon: texts('url') })),
  learnMore: texts('title', 'url'),
});
