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

/** The screen changes a copy of `selectedModifiers`, and passes the whole new selection to `onModifiersChange`. */
type Selection = {
  selectedModifiers: SelectedModifierGroup[];
  onModifiersChange: (selection: SelectedModifierGroup[]) => void;
};

type ModifyListParams = Selection & {
  /** The product whose modifier groups are edited. */
  id: string;
  /** The default is a title such as "Modify Classic Burger". */
  title?: string;
  /** Shows only the modifier groups with these ids. An empty list has no effect. */
  modifierGroupIds?: string[];
  shouldHideSectionHeaders?: boolean;
};

type ProductModifyParams = ModifyListParams & {
  /** The header's text after "Modify", such as "Drink". For "Side", `PRODUCT_MODIFY` shows "Modify Sauce". */
  modifiersTitle?: string;
  checkmarkColors?: { tickColor?: string; backgroundColor?: string };
  /** For the checkbox area of a selected row. */
  activeActionItemStyle?: StyleProp<ViewStyle>;
};

/** For the screen that replaces one item of a combo. */
type ProductChangeParams = {
  products: FilledSlotEntry[];
  /** The index of the item's slot in the combo. */
  groupIndex: number;
  groupName?: string;
  selectedChildProduct?: ChildLine | null;
  onChildProductChange: (product: FilledSlotEntry, groupIndex: number) => void;
  handleChildProductModify?: (groupIndex: number, modifierGroups: SelectedModifierGroup[]) => void;
};

/** Each change calls `onModifiersChange` immediately, so Cancel calls it again with the original selection. */
type GroupListParams = Selection & { productId: string; modifierGroup: AnyModifierGroup };

type SauceListParams = GroupListParams & {
  /** Saves choices such as the heat of a sauce. Without this function, customers can't make them. */
  setModifiersOfModifier?: (groupId: string, modifierId: string, groups: SelectedModifierGroup[]) => void;
};

/** `title` contains the name and the limits of the modifier group. */
export type NamedModifierSection = {
  title: Omit<ModifierSection['title'], 'counter'> &
    Pick<AnyModifierGroup, 'displayName' | 'modifierGroupType'> & { counter?: number };
  data: FilledModifierItem[];
};

/** For the screen on which the customer changes an extra. */
export type ModifyModifierParams = {
  productId: string;
  displayName?: string;
  modifySections: NamedModifierSection[];
  preSelectedModifiers?: SelectedModifierGroup[];
  /** `chosenProduct` is the chosen size or option, if there are any. */
  onModifiersChange: (selection: SelectedModifierGroup[], chosenProduct?: Partial<MenuProduct>) => void;
  /** True if the extra has several sizes. */
  isRelatedModifierAvailable?: boolean;
  /** True if the extra has options (`optionProducts`), such as "grilled" and "crispy". */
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
