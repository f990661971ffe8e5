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

/** By product id. */
export type CondimentCounts = Record<string, number | undefined>;

/** An item for a combo or a deal. `products` has one product for each size. */
export type ItemWithSizes = { id?: string; name?: string; products?: FilledSlotEntry[] };

/** The complete state of the combo, not only the latest change. */
export type ComboSelectionUpdate = {
  /** The parts of the combo, such as the drink. */
  slots: FilledChildSlot[];
  /** `null` for an empty slot. */
  selectedChildProducts: (ChildLine | null)[];
  /** Names of choices that the current restaurant doesn't offer with this combo. */
  unofferedChoices: string[];
  /** The dish whose condiments the combo offers, usually its default main dish. */
  condimentProductId: string;
  condimentCounts: CondimentCounts;
  summary: ComboPriceSummary;
  sodiumContent: number;
  quantity?: number;
};

/** Lets several screens read and change the Nobix combo that a customer is putting together. */
export type ComboDraft = {
  id: string;
  /** The bag line that the customer edits. `undefined` for a new combo. */
  lineItemId?: number;
  read: () => ComboSelectionUpdate;
  subscribe: (listener: () => void) => () => void;
  onChildProductChange: (product: FilledSlotEntry | null, position: number) => void;
  onChildProductModifierChange: (position: number, groups: SelectedModifierGroup[]) => void;
  setSelectedChildProducts: (children: (ChildLine | null)[]) => void;
  onSelectedCondimentsChange: (counts: CondimentCounts) => void;
  onQuantityChange: (quantity: number) => void;
};

/** The customer chooses or customises the item at `position`. */
export type ComboStep = { draft: ComboDraft; position: number; onNext: () => void };

/** The combo page edits only the item at `position`, and passes the result to `onApply`. */
export type ComboItemEdit = {
  position: number;
  onApply: (groups: SelectedModifierGroup[], condimentCounts: CondimentCounts) => void;
};

/** For every brand's product pages and combo pages. */
export type ProductDetailsParams = {
  id: string;
  /** The bag line to edit. Without it, the page adds the product to the bag. */
  lineItemId?: number;
  /** As it was when the page opened, because a discount may move units to other lines before saving. */
  openedLine?: BagLine;
  /** The serving hours of the product's category. The bag line stores them, to check the order's time later. */
  categoryValidity?: ValidityInterval[];
  /** The offer that gives the customer a lower price for this product. */
  offer?: string;
  /** For analytics: the list from which the page was opened. */
  from?: string;
  quantity?: number;
  /** The page starts with the choices saved in this favorite. */
  favHashCode?: string;
  /** For analytics: the product's position in the list `from`. The first is 1. */
  index?: number;
  category?: MenuCategory;
  /** For a combo page: what the customer chose for the main dish before making it a combo. */
  selectedModifiers?: SelectedModifierGroup[];
  /** True if this combo page was opened from its main dish's page. "Add to bag" then closes both. */
  isOverDish?: boolean;
  /** For a combo page: the items already chosen, for example from another size of the combo. */
  previousChildProducts?: (ChildLine | null)[];
  /** ZAQ's combo page logs this name and id instead of those of `category`. The app never sets them. */
  categoryName?: string;
  categoryId?: string;

  // Only for Nobix.
  /** For a combo page: the condiments already chosen. */
  selectedCondiments?: CondimentCounts;
  /** The product is one item of a combo, and the page's button leads to the next step. */
  fromCombo?: ComboStep;
  /** The page edits one item of a combo. "Save" returns to the page with all choices. */
  bagReview?: ComboItemEdit;
  /**
   * Called after "Add to bag" on the combo's last page. Closes the combo's pages, and then shows `category`, if given.
   */
  onAddToBag?: (category?: MenuCategory) => void;
};

/** For a Nobix combo's last page, with all choices. The bag also opens it to edit a combo. */
type ComboReviewParams = Pick<
  ProductDetailsParams,
  'id' | 'lineItemId' | 'openedLine' | 'from' | 'quantity' | 'index' | 'category' | 'categoryValidity' | 'onAddToBag'
> & {
  displayName?: string;
  /** Missing if the page was opened directly, for example from the bag. */
  draft?: ComboDraft;
  selectedChildProducts?: (ChildLine | null)[];
  onClose?: () => void;
};

type ChooseItemParams = ComboStep & {
  /** If true, leaving the page without "Save" restores the earlier choice. */
  isReplace?: boolean;
  /** Runs when the customer presses the header's back button. */
  onClose?: () => void;
  onSizeChange?: () => void;
  /** Runs when the screen opens. */
  logAnalyticsEvent?: () => void;
};

/** `groupName` is the name of the ingredient's modifier group. */
export type ComboModifyLoggers = {
  logComboModifyAddSelectionEvent?: (itemText: string, groupName?: string) => void;
  logComboModifyRemoveSelectionEvent?: (itemText: string, groupName?: string) => void;
};

/** For the screen on which the customer modifies one item of a combo or a deal. */
type CustomizeParams = ComboModifyLoggers & {
  selectedProductId: string;
  preselectedModifiers?: SelectedModifierGroup[];
  onApply: (selection: SelectedModifierGroup[]) => void;
  /** The other items' sodium, to which the screen adds the modifiers'. If `undefined`, there is no sodium warning. */
  selectedChildProductsSodiumContent?: number;
};

type IntensityParams = {
  /** The `modifierItems` of this modifier are the amounts ("intensities") to choose from, such as "Extra". */
  modifier: FilledModifierItem;
  /** By the `modifierProductId`s of the `modifierItems`. */
  prices: Record<string, number>;
  selectedActionCode?: string;
  onModifierSelect: (intensity: FilledModifierItem) => void;
};

type SizeParams = {
  group: ItemWithSizes;
  selectedSize?: { id: string };
  onSelect: (product: FilledSlotEntry) => void;
  /** True if the customer chooses the item for a deal. Prices are then hidden. */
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
