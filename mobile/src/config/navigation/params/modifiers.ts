import type {
  AnyModifierGroup,
  ChildLine,
  FilledModifierItem,
  FilledSlotEntry,
  MenuProduct,
  ModifierSection,
  SelectedModifierGroup,
} from '@corvane/core';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * The modifiers to edit. The screen changes a copy of `selectedModifiers`, and passes the whole new selection to
 * `onModifiersChange`.
 */
type Selection = {
  selectedModifiers: SelectedModifierGroup[];
  onModifiersChange: (selection: SelectedModifierGroup[]) => void;
};

type ModifyListParams = Selection & {
  /** The product whose modifier groups are edited. */
  id: string;
  /** The header's title. Without it, the screen shows a default title, such as "Modify Classic Burger". */
  title?: string;
  /** Limits the screen to the modifier groups with these ids. An empty list has no effect. */
  modifierGroupIds?: string[];
  shouldHideSectionHeaders?: boolean;
};

type ProductModifyParams = ModifyListParams & {
  /**
   * The text after "Modify" in the header, such as "Drink". For "Side", the screen `PRODUCT_MODIFY` shows "Modify
   * Sauce", because a side's usual modifier is its sauce.
   */
  modifiersTitle?: string;
  checkmarkColors?: { tickColor?: string; backgroundColor?: string };
  /** An additional style for the checkbox area of a selected row. */
  activeActionItemStyle?: StyleProp<ViewStyle>;
};

/** The parameters of the screen that replaces one item of a combo. A combo has a slot for each of its items. */
type ProductChangeParams = {
  products: FilledSlotEntry[];
  /** The index of the item's slot in the combo. */
  groupIndex: number;
  groupName?: string;
  selectedChildProduct?: ChildLine | null;
  onChildProductChange: (product: FilledSlotEntry, groupIndex: number) => void;
  handleChildProductModify?: (groupIndex: number, modifierGroups: SelectedModifierGroup[]) => void;
};

/**
 * The parameters of the screens that list one modifier group. Each change calls `onModifiersChange` immediately, so
 * Cancel calls it again with the original selection.
 */
type GroupListParams = Selection & { productId: string; modifierGroup: AnyModifierGroup };

type SauceListParams = GroupListParams & {
  /**
   * Saves the choices for one item of the list, such as the heat of a sauce. Without this function, customers can't
   * make such choices.
   */
  setModifiersOfModifier?: (groupId: string, modifierId: string, groups: SelectedModifierGroup[]) => void;
};

/** A section in a list of modifiers. Its `title` contains the name and the limits of the modifier group. */
export type NamedModifierSection = {
  title: Omit<ModifierSection['title'], 'counter'> &
    Pick<AnyModifierGroup, 'displayName' | 'modifierGroupType'> & { counter?: number };
  data: FilledModifierItem[];
};

/** The parameters of the screen on which the customer changes an extra: its size, and the extra's own modifiers. */
export type ModifyModifierParams = {
  productId: string;
  displayName?: string;
  modifySections: NamedModifierSection[];
  preSelectedModifiers?: SelectedModifierGroup[];
  /**
   * `chosenProduct` is the size or option that the customer has chosen. `undefined` if the extra has no sizes or
   * options.
   */
  onModifiersChange: (selection: SelectedModifierGroup[], chosenProduct?: Partial<MenuProduct>) => void;
  /** True if the extra has several sizes to choose from. */
  isRelatedModifierAvailable?: boolean;
  /** True if the extra has options to choose from (`optionProducts`), such as "grilled" and "crispy". */
  isOptionModifierAvailable?: boolean;
};

export type ModifiersRouteParams = {
  PRODUCT_MODIFY: ProductModifyParams;
  PRODUCT_MODIFY_WITH_TABS: Selection & Pick<ProductModifyParams, 'id' | 'modifiersTitle'>;
  MODIFY_LIST: ModifyListParams;
  PRODUCT_CHANGE: ProductChangeParams;
  SAUCE_LIST: SauceListParams;
  EXTRAS_MODIFIER_MODAL: GroupListParams;
  MODIFY_MODIFIER_MODAL: ModifyModifierParams;
  LEGAL_MESSAGE: { legalTitle?: string; legalMessage: string };
};
