import {
  type BagDiscount,
  getLowestPrice,
  type MenuCategory,
  type MenuProducts,
  roundToCents,
  type SelectedModifierGroup,
  type SizeGroups,
  type TallyDiscount,
} from '@corvane/core';
import {
  getCategoryAndProductProperties,
  getProductModifiersLineByProductKind,
  SAUCE_KINDS,
  TOPPING_KINDS,
} from './itemProperties';

/** The fields for side, drink and size are "" unless the product is a combo. */
export type IProductData = {
  sideCategory: string;
  drinkCategory: string;
  sideSize: string;
  drinkSize: string;
  id: string;
  quantity: number;
  name: string;
  /** For one unit. */
  price: number;
  categoryName: string;
  sideName: string;
  drinkName: string;
  comboSize: string;
  isLoggedIn: boolean;
  toppings: string;
  condiments: string;
  sauces: string;
  listName: string;
  discount?: number;
  coupon?: string;
  promotionId?: string;
  promotionName?: string;
  isFavorite?: boolean;
  index?: number;
};

type Promotion = { id?: string; name?: string };

export type ProductDataContext = {
  categories?: readonly MenuCategory[];
  products?: MenuProducts;
  sizeGroups?: SizeGroups;
  isLoggedIn: boolean;
  appliedPromoCode?: Promotion | null;
  appliedDiscounts?: readonly Promotion[];
  productAutoDiscountMap?: Partial<Record<string, Promotion>>;
  discount?: BagDiscount;
  isHappyHour?: boolean;
};

export type ProductDataLine = {
  lineItemId?: number;
  listName?: string;
  productId?: string;
  price?: number;
  quantity?: number;
  selectedChildProducts?: readonly ({ productId: string } | null | undefined)[];
  selectedModifiers?: readonly SelectedModifierGroup[];
  selectedCondiments?: readonly { displayName?: string }[];
  tallyDiscounts?: readonly TallyDiscount[];
  isFavorite?: boolean;
  index?: number;
};

function findDiscountAndPromotion(context: ProductDataContext, line: ProductDataLine) {
  const { productId = '' } = line;
  const isThisLine = ({ lineItemId }: { lineItemId?: number }) =>
    lineItemId !== undefined && lineItemId === line.lineItemId;

  const priced = line.tallyDiscounts?.find(({ appliedItems }) => appliedItems?.some(isThisLine));
  const pricedSaving = priced?.appliedItems?.find(isThisLine)?.amount;

  const product = context.products?.[productId];
  const lowestPrice = getLowestPrice(product, context.isHappyHour).price;
  const menuSaving = product?.defaultPrice && roundToCents(product.defaultPrice - lowestPrice);

  const inBag = context.discount?.items?.find(isThisLine);
  const dealPrice = Number(inBag?.discountedPrice ?? inBag?.price);
  const bagSaving = dealPrice < lowestPrice && roundToCents(lowestPrice - dealPrice);
  const offerId = inBag?.offers?.[0]?.id;
  const applied = [context.appliedPromoCode, ...(context.appliedDiscounts ?? [])];
  const offer = offerId === undefined ? undefined : applied.find((candidate) => candidate?.id === offerId);

  const autoDiscount = context.productAutoDiscountMap?.[productId];

  return {
    discount: pricedSaving || bagSaving || menuSaving || undefined,
    coupon: priced?.promocode,
    promotionId: priced?.code ?? offer?.id ?? autoDiscount?.id,
    promotionName: priced?.name ?? offer?.name ?? autoDiscount?.name,
  };
}

export const getProductDataFiller =
  (context: ProductDataContext) =>
  (line: ProductDataLine): IProductData => {
    const { products, sizeGroups, isLoggedIn } = context;
    const { productId = '', listName = '', selectedModifiers, selectedCondiments = [] } = line;
    const quantity = line.quantity || 1;
    const childIds = (line.selectedChildProducts ?? []).flatMap((child) => child?.productId ?? []);
    const properties = getCategoryAndProductProperties({ productId, childIds, listName }, context);
    const sizeName = (sizeId: string) => (childIds.length > 0 ? (sizeGroups?.[sizeId]?.name ?? '') : '');

    return {
      sideCategory: properties.item_category2_category,
      drinkCategory: properties.item_category3_category,
      sideSize: sizeName(properties.item_category2_size),
      drinkSize: sizeName(properties.item_category3_size),
      id: productId,
      quantity,
      name: products?.[productId]?.displayName ?? properties.item_name,
      price: line.price ?? 0,
      categoryName: properties.item_category,
      sideName: properties.item_category2,
      drinkName: properties.item_category3,
      comboSize: sizeName(properties.item_variant),
      isLoggedIn,
      toppings: getProductModifiersLineByProductKind(products, TOPPING_KINDS, selectedModifiers),
      condiments: selectedCondiments.map(({ displayName }) => displayName).join(', '),
      sauces: getProductModifiersLineByProductKind(products, SAUCE_KINDS, selectedModifiers),
      listName,
      ...findDiscountAndPromotion(context, line),
      isFavorite: line.isFavorite,
      index: line.index,
    };
  };
