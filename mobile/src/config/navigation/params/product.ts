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

/** The quantity of each condiment, by product id. */
export type CondimentCounts = Record<string, number | undefined>;

/**
 * An item that the customer can choose for a combo or a deal. `products` contains a product for each size of the item.
 */
export type ItemWithSizes = { id?: string; name?: string; products?: FilledSlotEntry[] };

/** The complete state of a Nobix combo that the customer is putting together, not only the latest change. */
export type ComboSelectionUpdate = {
  /** The parts of the combo, such as the drink, with the products to choose from. */
  slots: FilledChildSlot[];
  /** The chosen item of each slot, or `null` if the slot is empty. */
  selectedChildProducts: (ChildLine | null)[];
  /** The names of the customer's choices that the current restaurant doesn't offer with this combo. */
  unofferedChoices: string[];
  /** The id of the dish whose condiments the combo offers, usually the combo's default main dish. */
  condimentProductId: string;
  condimentCounts: CondimentCounts;
  summary: ComboPriceSummary;
  sodiumContent: number;
  quantity?: number;
};

/**
 * Lets several screens read and change the combo that a Nobix customer is putting together. `read` returns the current
 * choices.
 */
export type ComboDraft = {
  id: string;
  /** The id of the bag line that the customer edits. `undefined` for a new combo. */
  lineItemId?: number;
  read: () => ComboSelectionUpdate;
  subscribe: (listener: () => void) => () => void;
  onChildProductChange: (product: FilledSlotEntry | null, position: number) => void;
  onChildProductModifierChange: (position: number, groups: SelectedModifierGroup[]) => void;
  setSelectedChildProducts: (children: (ChildLine | null)[]) => void;
  onSelectedCondimentsChange: (counts: CondimentCounts) => void;
  onQuantityChange: (quantity: number) => void;
};

/** One step of putting a combo together: the customer chooses or customises the item at `position`. */
export type ComboStep = { draft: ComboDraft; position: number; onNext: () => void };

/** Tells the combo page to edit only the item at `position`, and to pass the result to `onApply`. */
export type ComboItemEdit = {
  position: number;
  onApply: (groups: SelectedModifierGroup[], condimentCounts: CondimentCounts) => void;
};

/** The parameters of every brand's product pages and combo pages. */
export type ProductDetailsParams = {
  id: string;
  /** The id of the bag line that the page edits. Without it, the page adds the product to the bag. */
  lineItemId?: number;
  /**
   * The bag line as it was when the page opened. Saving needs this copy, because a discount may have moved units to
   * other lines.
   */
  openedLine?: BagLine;
  /**
   * The hours in which the product's category is served. The bag line stores these hours, to check the order's time
   * later.
   */
  categoryValidity?: ValidityInterval[];
  /** The id of the offer that gives the customer a lower price for this product. */
  offer?: string;
  /** The name of the list from which the page was opened. The bag line stores this name for later analytics events. */
  from?: string;
  quantity?: number;
  /**
   * Identifies one of the customer's favorites. The page then starts with the choices that were saved in this
   * favorite.
   */
  favHashCode?: string;
  /** The product's position in the list that `from` names, for analytics. The first position is 1. */
  index?: number;
  category?: MenuCategory;
  /** For a combo page: the modifiers that the customer chose for the main dish before making it a combo. */
  selectedModifiers?: SelectedModifierGroup[];
  /**
   * True if this combo page was opened from the page of its main dish. Adding the combo to the bag closes both pages.
   */
  isOverDish?: boolean;
  /** The items that are already chosen when a combo page opens, for example from another size of the combo. */
  previousChildProducts?: (ChildLine | null)[];
  /** If set, ZAQ's combo page logs this name and id, not those of `category`. At present, the app never sets them. */
  categoryName?: string;
  categoryId?: string;

  // Only Nobix's pages use the following parameters.
  /** The condiments that the customer has chosen on the previous page. */
  selectedCondiments?: CondimentCounts;
  /**
   * If set, the customer customises this product as one item of a combo. The page's button then leads to the next step.
   */
  fromCombo?: ComboStep;
  /**
   * If set, the page edits one item of a combo. "Save" then returns to the page where the customer checks all choices.
   */
  bagReview?: ComboItemEdit;
  /**
   * Called after "Add to bag" on the combo's last page. Closes the combo's pages, and then shows `category`, if given.
   */
  onAddToBag?: (category?: MenuCategory) => void;
};

/**
 * The parameters of a Nobix combo's last page, where the customer checks all choices. The bag also opens this page to
 * edit a combo.
 */
type ComboReviewParams = Pick<
  ProductDetailsParams,
  'id' | 'lineItemId' | 'openedLine' | 'from' | 'quantity' | 'index' | 'category' | 'categoryValidity' | 'onAddToBag'
> & {
  displayName?: string;
  /**
   * The customer's choices from the earlier steps. Missing if the page was opened directly, for example from the bag.
   */
  draft?: ComboDraft;
  selectedChildProducts?: (ChildLine | null)[];
  onClose?: () => void;
};

type ChooseItemParams = ComboStep & {
  /**
   * If true, the customer replaces an earlier choice. Leaving the page without pressing "Save" restores the earlier
   * choice.
   */
  isReplace?: boolean;
  /** Runs when the customer presses the back button in the header. */
  onClose?: () => void;
  onSizeChange?: () => void;
  /** Runs when the screen opens. */
  logAnalyticsEvent?: () => void;
};

/**
 * Functions that tell analytics which ingredient the customer has added or removed. `groupName` is the name of the
 * ingredient's modifier group.
 */
export type ComboModifyLoggers = {
  logComboModifyAddSelectionEvent?: (itemText: string, groupName?: string) => void;
  logComboModifyRemoveSelectionEvent?: (itemText: string, groupName?: string) => void;
};

/** The parameters of the screen on which the customer modifies one item of a combo or a deal. */
type CustomizeParams = ComboModifyLoggers & {
  selectedProductId: string;
  preselectedModifiers?: SelectedModifierGroup[];
  onApply: (selection: SelectedModifierGroup[]) => void;
  /**
   * The combo's sodium without this item's modifiers. The screen adds the sodium of the modifiers that the customer
   * chooses. If `undefined`, there is no sodium warning.
   */
  selectedChildProductsSodiumContent?: number;
};

type IntensityParams = {
  /** The ingredient. Its `modifierItems` are the amounts ("intensities") to choose from, such as "Extra". */
  modifier: FilledModifierItem;
  /** The price of each intensity, such as "Extra". The keys are the `modifierProductId`s of the `modifierItems`. */
  prices: Record<string, number>;
  selectedActionCode?: string;
  onModifierSelect: (intensity: FilledModifierItem) => void;
};

type SizeParams = {
  group: ItemWithSizes;
  selectedSize?: { id: string };
  onSelect: (product: FilledSlotEntry) => void;
  /** True if the customer chooses the item for a deal. The prices are then hidden. */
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
