import type {
  ChildLine,
  FilledModifierItem,
  FilledSlotEntry,
  MenuCategory,
  SelectedModifierGroup,
  ValidityInterval,
} from '@corvane/core';

/** How many of each condiment are wanted, by product id. */
export type CondimentCounts = Record<string, number | undefined>;

/** One item in its sizes. */
export type SizeGroup = { id?: string; name?: string; products?: FilledSlotEntry[] };

/** What every brand's product pages and combo pages are opened with. */
export type ProductDetailsParams = {
  id: string;
  /** The bag line that the page edits. Without one the page adds a new line. */
  lineItemId?: number;
  /** When the product's category is offered; it goes into the bag line. */
  categoryValidity?: ValidityInterval[];
  /** The id of the customer's offer whose deal price applies. */
  offer?: string;
  /** The name of the list that opened the page, for analytics and the bag line. */
  from?: string;
  quantity?: number;
  /** The saved favourite whose choices the page starts with. */
  favHashCode?: string;
  /** The product's position in the list named by `from`. */
  index?: number;
  category?: MenuCategory;
  /** For a combo page: the choices of the single product that was made a meal. */
  selectedModifiers?: SelectedModifierGroup[];
  /** For a combo page: the items chosen before a switch of size. */
  previousChildProducts?: (ChildLine | null)[];
  /** Only the analytics of ZAQ's combo page read these two. */
  categoryName?: string;
  categoryId?: string;
};

/** The last page of Nobix's combo walk, which the bag also opens to edit a combo. */
type ComboReviewParams = Pick<
  ProductDetailsParams,
  'id' | 'lineItemId' | 'from' | 'quantity' | 'index' | 'category'
> & {
  displayName?: string;
  selectedChildProducts?: (ChildLine | null)[];
};

/** Told of an ingredient that is added or taken off, with the name of its group. */
export type ComboNotices = {
  logComboModifyAddSelectionEvent?: (itemText: string, groupName?: string) => void;
  logComboModifyRemoveSelectionEvent?: (itemText: string, groupName?: string) => void;
};

/** Edits the modifiers of one item of a combo or a deal. */
type CustomizeParams = ComboNotices & {
  selectedProductId: string;
  preselectedModifiers?: SelectedModifierGroup[];
  onApply: (selection: SelectedModifierGroup[]) => void;
  /** The sodium of all but this item's modifiers. Without it no sodium warning shows. */
  selectedChildProductsSodiumContent?: number;
};

type IntensityParams = {
  /** Its `modifierItems` are the intensities to offer. */
  modifier: FilledModifierItem;
  selectedActionCode?: string;
  onModifierSelect: (intensity: FilledModifierItem) => void;
};

type SizeParams = {
  group: SizeGroup;
  selectedSize?: { id: string };
  onSelect: (product: FilledSlotEntry) => void;
  /** Hides the prices. */
  isRewardSelectMode?: boolean;
};

export type ProductRouteParams = {
  PRODUCT_CUSTOMIZE: CustomizeParams;
  SELECT_INTENSITY: IntensityParams;
  SELECT_SIZE: SizeParams;
  SINGLE_PRODUCT_DETAILS: ProductDetailsParams;
  COMBO_PRODUCT_DETAILS: ProductDetailsParams;
  PRODUCT_SINGLE_MODIFY: ProductDetailsParams;
  PRODUCT_COMBO_MODIFY: ProductDetailsParams;
  PRODUCT_COMBO_REVIEW: ComboReviewParams;
};
