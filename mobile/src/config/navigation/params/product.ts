import type {
  BagLine,
  ChildLine,
  FilledChildSlot,
  FilledModifierItem,
  FilledSlotEntry,
  MenuCategory,
  SelectedModifierGroup,
  ValidityInterval,
} from '@corvane/core';
import type { ComboPriceSummary } from '../../../utils/product/comboSummary';

/** How many of each condiment are wanted, by product id. */
export type CondimentCounts = Record<string, number | undefined>;

/** One item in its sizes. */
export type SizeGroup = { id?: string; name?: string; products?: FilledSlotEntry[] };

/** The present choices of a Nobix combo, and what they come to. */
export type ComboSelectionUpdate = {
  slots: FilledChildSlot[];
  /** One entry for each slot; null while nothing is chosen there. */
  selectedChildProducts: (ChildLine | null)[];
  /** The names of what was chosen, and can't be had with the combo at this restaurant. */
  unofferedChoices: string[];
  /** The product whose condiments are offered. */
  condimentProductId: string;
  condimentCounts: CondimentCounts;
  summary: ComboPriceSummary;
  sodiumContent: number;
  /** How many combos are wanted. */
  quantity?: number;
};

/** The screen that starts a combo holds its choices. The screens above it read and change them through this. */
export type ComboDraft = {
  id: string;
  /** The bag line that the customer changes. */
  lineItemId?: number;
  read: () => ComboSelectionUpdate;
  subscribe: (listener: () => void) => () => void;
  onChildProductChange: (product: FilledSlotEntry | null, position: number) => void;
  onChildProductModifierChange: (position: number, groups: SelectedModifierGroup[]) => void;
  setSelectedChildProducts: (children: (ChildLine | null)[]) => void;
  onSelectedCondimentsChange: (counts: CondimentCounts) => void;
  onQuantityChange: (quantity: number) => void;
};

/** The screen for the slot at `position`. */
export type ComboStep = { draft: ComboDraft; position: number; onNext: () => void };

/** The review wants the item at `position` customised. */
export type BagReview = {
  position: number;
  onApply: (groups: SelectedModifierGroup[], condimentCounts: CondimentCounts) => void;
};

/** What every brand's product pages and combo pages are opened with. */
export type ProductDetailsParams = {
  id: string;
  /** The bag line that the page edits. Without one the page adds a new line. */
  lineItemId?: number;
  /** That line as the customer opened it. A discount can split it meanwhile, or join it to an equal one. */
  openedLine?: BagLine;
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
  /** For a combo page: it lies over that product's page. Back leads there; whatever else closes the combo closes both. */
  isOverDish?: boolean;
  /** For a combo page: the items chosen before a switch of size. */
  previousChildProducts?: (ChildLine | null)[];
  /** Only the analytics of ZAQ's combo page read these two. */
  categoryName?: string;
  categoryId?: string;

  // Only Nobix's pages read the rest.
  /** The counts that the customer has set on the page before. */
  selectedCondiments?: CondimentCounts;
  /** Makes the single page a step of a combo. */
  fromCombo?: ComboStep;
  /** Makes the combo page customise one item. */
  bagReview?: BagReview;
  /** Closes the combo's page in its tab, and shows the list of the category if one is given. */
  onAddToBag?: (category?: MenuCategory) => void;
};

/** The last page of Nobix's combo walk, which the bag also opens to edit a combo. */
type ComboReviewParams = Pick<
  ProductDetailsParams,
  'id' | 'lineItemId' | 'openedLine' | 'from' | 'quantity' | 'index' | 'category' | 'categoryValidity' | 'onAddToBag'
> & {
  displayName?: string;
  /** The choices of the walk. Without it the review starts from `selectedChildProducts`. */
  draft?: ComboDraft;
  selectedChildProducts?: (ChildLine | null)[];
  onClose?: () => void;
};

type ChooseItemParams = ComboStep & {
  /** The screen is no step of the walk: whoever leaves it without saving takes the changes back. */
  isReplace?: boolean;
  /** Runs at a step's back button. */
  onClose?: () => void;
  onSizeChange?: () => void;
  /** Runs when the screen opens. */
  logAnalyticsEvent?: () => void;
};

/** Told of an ingredient that is added or taken off, with the name of its group. */
export type ComboModifyLoggers = {
  logComboModifyAddSelectionEvent?: (itemText: string, groupName?: string) => void;
  logComboModifyRemoveSelectionEvent?: (itemText: string, groupName?: string) => void;
};

/** Edits the modifiers of one item of a combo or a deal. */
type CustomizeParams = ComboModifyLoggers & {
  selectedProductId: string;
  preselectedModifiers?: SelectedModifierGroup[];
  onApply: (selection: SelectedModifierGroup[]) => void;
  /** The sodium of all but this item's modifiers. Without it no sodium warning shows. */
  selectedChildProductsSodiumContent?: number;
};

type IntensityParams = {
  /** Its `modifierItems` are the intensities to offer. */
  modifier: FilledModifierItem;
  /** What each of them costs, by its id. */
  prices: Record<string, number>;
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
  PRODUCT_CHOOSE_ITEM_GROUP: ChooseItemParams;
  PRODUCT_CUSTOMIZE: CustomizeParams;
  SELECT_INTENSITY: IntensityParams;
  SELECT_SIZE: SizeParams;
  SINGLE_PRODUCT_DETAILS: ProductDetailsParams;
  COMBO_PRODUCT_DETAILS: ProductDetailsParams;
  PRODUCT_SINGLE_MODIFY: ProductDetailsParams;
  PRODUCT_COMBO_MODIFY: ProductDetailsParams;
  PRODUCT_COMBO_REVIEW: ComboReviewParams;
};
