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

/** The screen edits a copy of `selectedModifiers`, and always hands back the whole selection. */
type Selection = {
  selectedModifiers: SelectedModifierGroup[];
  onModifiersChange: (selection: SelectedModifierGroup[]) => void;
};

type ModifyListParams = Selection & {
  /** The product whose modifier groups are edited. */
  id: string;
  /** Replaces the whole title of the header. */
  title?: string;
  /** The groups to show; all of them when absent or empty. */
  modifierGroupIds?: string[];
  shouldHideSectionHeaders?: boolean;
};

type ProductModifyParams = ModifyListParams & {
  /** Follows the word "Modify" in the header. */
  modifiersTitle?: string;
  checkmarkColors?: { tickColor?: string; backgroundColor?: string };
  /** Laid over the selector area of a chosen row. */
  activeActionItemStyle?: StyleProp<ViewStyle>;
};

/** Replaces the item in one slot of a combo. */
type ProductChangeParams = {
  products: FilledSlotEntry[];
  /** The slot's position in the combo. */
  groupIndex: number;
  groupName?: string;
  selectedChildProduct?: ChildLine | null;
  onChildProductChange: (product: FilledSlotEntry, groupIndex: number) => void;
  handleChildProductModify?: (groupIndex: number, modifierGroups: SelectedModifierGroup[]) => void;
};

/** These screens hand back every change at once, and the selection that they started with on Cancel. */
type GroupListParams = Selection & { productId: string; modifierGroup: AnyModifierGroup };

type SauceListParams = GroupListParams & {
  /** Stores an item's own choices in the opener's selection. Without it no item can be modified. */
  setModifiersOfModifier?: (groupId: string, modifierId: string, groups: SelectedModifierGroup[]) => void;
};

/** A section of a list of modifiers that knows the name of its group. */
export type NamedModifierSection = {
  title: Omit<ModifierSection['title'], 'counter'> &
    Pick<AnyModifierGroup, 'displayName' | 'modifierGroupType'> & { counter?: number };
  data: FilledModifierItem[];
};

/** Edits the choices inside one extra. */
export type ModifyModifierParams = {
  productId: string;
  displayName?: string;
  modifySections: NamedModifierSection[];
  preSelectedModifiers?: SelectedModifierGroup[];
  /** `chosenProduct` is the size or option of the extra that the customer picked. */
  onModifiersChange: (selection: SelectedModifierGroup[], chosenProduct?: Partial<MenuProduct>) => void;
  /** The extras group also holds other sizes of this extra, or its options. */
  isRelatedModifierAvailable?: boolean;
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
