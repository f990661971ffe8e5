import type { openScreen } from '../testing/openScreen';
import type { Wish } from './wishes';

export type Visitor = Awaited<ReturnType<typeof openScreen<'BAG_SCREEN'>>> & {
  /** What the customer came for and has not got yet. */
  wishes: Wish[];
  /** On which page the customer pressed what to get it. */
  presses: string[];
};

export const isIn = (app: Visitor, ...routes: string[]) => routes.includes(app.currentRoute()?.name ?? '');
