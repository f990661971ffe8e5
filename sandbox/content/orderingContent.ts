/*
 * Builds the fixed texts, pickup choices and picture links that the app shows around ordering. The
 * caller passes in a function that turns a picture kind and an emoji into a URL, so no picture
 * address is written here. The sodium warnings are built by their own exported function, and the
 * main content object embeds its result. Nothing is stored between calls.
 */
import {
  type AssembledContent,
  EPickUpOptions,
  type RichTextNode,
  SodiumWarningAreaEnum,
  type SodiumWarningData,
  SodiumWarningIconEnum,
} from '@corvane/core/domain';
import { CALORIE_ADVICE } from '../catalog/menu/buildMenu';
import type { GetPictureUrl } from '../pictures/pictureUrl';
import { richText } from './richText';

/**
 * Each row becomes one enabled pickup option, and the row order is the order in the content. An
 * option without a row is left out of the list.
 */
const PICKUP_OPTIONS: [EPickUpOptions, emoji: string, title: string, description: string][] = [
  [EPickUpOptions.STALL, '🚗', 'Drive-In Stall', 'Park, check in, and we bring it out.'],
  [EPickUpOptions.DRIVE_THROUGH, '🚙', 'Drive-Thru', 'Give your name at the speaker.'],
  [EPickUpOptions.PATIO, '⛱️', 'Patio', 'Take a table and tell us its number.'],
  [EPickUpOptions.CARRY_OUT, '🛍️', 'Carry-Out', 'Take it from the pickup shelf.'],
  [EPickUpOptions.MOBILEEXPRESS, '🏁', 'Express Lane', 'Skip the line in the lane for app orders.'],
  [EPickUpOptions.PICKUP, '🏪', 'In Store', 'Collect it at the counter.'],
];

const SODIUM_WARNING = 'This item holds more sodium (salt) than the 2,300 mg recommended for a whole day.';

/**
 * The icon's target carries its URL inside the node itself, so a renderer needs no separate list
 * of linked entries. The text starts with a space to keep it apart from the inline icon.
 */
const warningWithIcon = (id: string, url: string): RichTextNode => ({
  nodeType: 'document',
  data: {},
  content: [
    {
      nodeType: 'paragraph',
      data: {},
      content: [
        {
          nodeType: 'embedded-entry-inline',
          content: [],
          data: { target: { sys: { id }, fields: { icon: { fields: { file: { url } } } } } },
        },
        { nodeType: 'text', value: ` ${SODIUM_WARNING}`, marks: [], data: {} },
      ],
    },
  ],
});

/** Some cities require these warnings on dishes with a lot of salt. */
export const sodiumWarnings = (picture: GetPictureUrl): SodiumWarningData => ({
  items: Object.values(SodiumWarningAreaEnum).map((area) => {
    // The NYC area has a picture of its own, and the other areas share one. The URL is computed
    // once because both `iconUrl` and the rich text must show the same icon.
    const iconUrl = area === SodiumWarningAreaEnum.NYC ? picture('icon', '🧂') : picture('sodium', '🧂', 'B3261E');
    return {
      type: area,
      iconName: SodiumWarningIconEnum[area],
      iconUrl,
      messageText: SODIUM_WARNING,
      richText: warningWithIcon(area, iconUrl),
    };
  }),
});

export const orderingContent = (picture: GetPictureUrl, nutritionUrl: string): AssembledContent => ({
  caloriesLegal: richText(CALORIE_ADVICE),
  pdpBottomCaloriesDisclaimer: richText('Our kitchens handle all common allergens.'),
  sodiumWarningData: sodiumWarnings(picture),
  mobileAppIngredientsPdfV2: { title: 'Ingredients and allergens', link: nutritionUrl },
  defaultAvatarImage: picture('dish', '🙂', 'EBEAEA'),
  pickupInfo: { message: richText('We start cooking shortly before your pickup time.') },
  deliveryInfo: { message: richText('A courier brings your order. Keep your phone nearby.') },
  pickupOptions: {
    items: PICKUP_OPTIONS.map(([serviceType, emoji, title, description]) => ({
      serviceType,
      enabled: true,
      title,
      description,
      image: { url: picture('icon', emoji) },
    })),
  },
  constants: {
    data: [{ name: 'Offers', repeater: [{ key: 'APP_NOT_ENOUGH_POINTS_HEADING', value: 'Keep the Drive Alive' }] }],
  },
});
