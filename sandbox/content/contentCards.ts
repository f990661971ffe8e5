import type { FastifyInstance } from 'fastify';
import { brandSchema } from '../brand';
import { checked } from '../http/checked';
import { createGetPictureUrl } from '../pictures/pictureUrl';
import { appLink, pageUrl } from './links';

type Row = {
  category: string;
  picture: [emoji: string, colour: string];
  /** The title, the description and the button's label, as HTML. */
  texts: string[];
  navigationType: 'DEEPLINK' | 'RICHLANDING' | 'SCREENNAME';
  page: string;
  kvPairs: Record<string, string>;
};

// biome-ignore format: one card a paragraph
const CARDS: Row[] = [
  {
    category: "What's New", picture: ['🍔🍟🥤', 'E07A3F'], navigationType: 'DEEPLINK', page: 'menu',
    texts: ['<b>Picked for You</b>', 'Lunch &amp; dinner, one tap away.<br>Your usual is waiting.', '<p>See the Menu</p>'],
    kvPairs: { sequence: '10', badgeTitle: 'For You', subtitle: 'Today', details: 'Order ahead and skip the line.', legaltext: 'At participating restaurants.<br>Tax not included.' },
  },
  {
    category: "What's New", picture: ['🎁🎉', '5B3FA8'], navigationType: 'RICHLANDING', page: 'promos',
    texts: ['Member Week', 'Seven days, seven surprises.', 'Learn More'],
    kvPairs: { sequence: '2', details: 'A new offer lands in your account every morning this week.' },
  },
  {
    category: 'Explore More', picture: ['💳🎁', '3F6B6B'], navigationType: 'RICHLANDING', page: 'gift-cards',
    texts: ['Give a Good Meal', 'Gift cards from $5.', 'Get One'],
    kvPairs: {},
  },
  {
    category: 'Explore More', picture: ['💬⭐', '2F6F8F'], navigationType: 'SCREENNAME', page: 'contact-us',
    texts: ['How Did We Do?', 'We read every word.', 'Tell Us'],
    kvPairs: { sequence: '1' },
  },
];

/** These cards show news and offers. Outside the sandbox, they come from a marketing service. */
export function addContentCardsRoute(server: FastifyInstance, url: string): void {
  server.get<{ Params: { brand: string } }>('/content-cards/:brand', async ({ params }) => {
    const brand = checked('brand', brandSchema, params.brand);
    const cards = CARDS.map(({ category, picture, texts, navigationType, page, kvPairs }, index) => {
      const action = {
        navigationType,
        value: navigationType === 'DEEPLINK' ? appLink(url, page) : pageUrl(url, brand, page),
        kvPairs,
      };
      const layout = category === "What's New" ? 'cutout' : 'card';
      const widgets = [createGetPictureUrl(url)(layout, ...picture), ...texts].map((content, id) => ({
        id,
        content,
        actionList: id === texts.length ? [action] : [],
      }));
      return { cardId: `card-${index + 1}`, category, template: { containers: [{ widgets }] } };
    });
    return { cards };
  });
}
