import { accountTexts } from './account';
import { bagTexts } from './bag';
import { checkoutTexts } from './checkout';
import { menuTexts } from './menu';
import { ordersTexts } from './orders';
import { rewardsTexts } from './rewards';
import { shellTexts } from './shell';
import { storesTexts } from './stores';

export const mervosTable = {
  brandLabel: "Mervo's",
  ...shellTexts,
  ...menuTexts,
  ...storesTexts,
  ...bagTexts,
  ...checkoutTexts,
  ...ordersTexts,
  ...rewardsTexts,
  ...accountTexts,
};
