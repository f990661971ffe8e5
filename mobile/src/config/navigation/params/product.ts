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

/**
 * What the customer has chosen for a Nobix combo so far, with its price and calories. A combo has a slot for each of
 * its items.
 */
export type ComboSelectionUpdate = {
  slots: FilledChildSlot[];
  /** The chosen item of each slot. An entry is null until the customer has chosen something for this slot. */
  selectedChildProducts: (ChildLine | null)[];
  /** The names of the customer's choices that the current restaurant doesn't offer with this combo. */
  unofferedChoices: string[];
  /** The id of the product whose condiments are offered. */
  condimentProductId: string;
  condimentCounts: CondimentCounts;
  summary: ComboPriceSummary;
  sodiumContent: number;
  /** The quantity of the combo. */
  quantity?: number;
};

/**
 * The combo that a customer of Nobix is putting together in several steps. One screen holds the choices in its state.
 * With this object, the other screens read and change them.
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

/**
 * The parameters of one step of putting a combo together. In this step, the customer chooses or customises the item for
 * the slot at `position`.
 */
export type ComboStep = { draft: ComboDraft; position: number; onNext: () => void };

/**
 * The last page of a combo passes this to the combo page, so that the customer can customise the item at `position`
 * there.
 */
export type ComboItemEdit = {
  position: number;
  onApply: (groups: SelectedModifierGroup[], condimentCounts: CondimentCounts) => void;
};

/** The parameters of every brand's product pages and combo pages. */
export type ProductDetailsParams = {
  id: string;
  /** The id of the bag line that the page edits. Without it, the page adds a new line. */
  lineItemId?: number;
  /**
   * The bag line as it was when the customer opened the page. With it, the line can be found again if a discount has
   * split it since, or merged it with an equal one.
   */
  openedLine?: BagLine;
  /**
   * The hours in which the product's category is served, such as those for breakfast. They are saved in the bag line,
   * to check later whether the product is served at the order's time.
   */
  categoryValidity?: ValidityInterval[];
  /** The id of the offer that gives the customer a lower price for this product. */
  offer?: string;
  /** The name of the list from which the page was opened, for analytics and the bag line. */
  from?: string;
  quantity?: number;
  /** Identifies one of the customer's favourites. The page then starts with the choices that were saved in it. */
  favHashCode?: string;
  /** The product's index in the list named by `from`. */
  index?: number;
  category?: MenuCategory;
  /** For a combo page: the modifiers that the customer chose for the single product, before making it a combo. */
  selectedModifiers?: SelectedModifierGroup[];
  /**
   * For a combo page: true if the page of the single product is still open behind it. After the combo was added to the
   * bag, both pages must close.
   */
  isOverDish?: boolean;
  /**
   * For a combo page: the items that the customer has already chosen, for example for another size of the combo. The
   * page starts with them.
   */
  previousChildProducts?: (ChildLine | null)[];
  /** The category's name and id, for the analytics of ZAQ's combo page. */
  categoryName?: string;
  categoryId?: string;

  // Only Nobix's pages use the following parameters.
  /** The condiments that the customer has chosen on the previous page. */
  selectedCondiments?: CondimentCounts;
  /**
   * If set, the customer is putting a combo together, and customises this product as one of its items. The page's
   * button then leads to the next step, and not to the bag.
   */
  fromCombo?: ComboStep;
  /** If set, the combo page only customises one item of the combo. */
  bagReview?: ComboItemEdit;
  /**
   * Called after the combo was added to the bag. Closes the page on which the customer began the combo. If `category`
   * is given, the list of its products opens.
   */
  onAddToBag?: (category?: MenuCategory) => void;
};

/** The parameters of the last page of a Nobix combo. The bag also opens this page to edit a combo. */
type ComboReviewParams = Pick<
  ProductDetailsParams,
  'id' | 'lineItemId' | 'openedLine' | 'from' | 'quantity' | 'index' | 'category' | 'categoryValidity' | 'onAddToBag'
> & {
  displayName?: string;
  /**
   * The combo with the customer's choices from the earlier steps. It is missing if the page was opened directly, for
   * example from the bag.
   */
  draft?: ComboDraft;
  selectedChildProducts?: (ChildLine | null)[];
  onClose?: () => void;
};

type ChooseItemParams = ComboStep & {
  /**
   * True if the screen replaces an item that was already chosen. If the customer leaves the screen without saving, the
   * change is undone.
   */
  isReplace?: boolean;
  /** Runs when the customer presses the step's back button. */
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
  /** The sodium of the combo without this item's modifiers. Without it, no sodium warning is shown. */
  selectedChildProductsSodiumContent?: number;
};

type IntensityParams = {
  /** The ingredient. Its `modifierItems` are the amounts ("intensities") to choose from, such as "Extra". */
  modifier: FilledModifierItem;
  /** The price of each amount. The keys are the `modifierProductId`s of the `modifierItems`. */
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
