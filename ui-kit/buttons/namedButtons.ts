import { createButton } from './createButton';

export enum EBaseButton {
  Base = 'Base',
}

// The argument is the button's key in the theme.

export const BaseButton = createButton(EBaseButton.Base);
export const PrimaryButton = createButton('Primary');
export const PrimaryBlackButton = createButton('PrimaryBlack');
export const PrimarySmallButton = createButton('PrimarySmall');
export const SecondaryButton = createButton('Secondary');
export const SecondaryBlackButton = createButton('SecondaryBlack');
export const SecondarySmallButton = createButton('SecondarySmall');
export const LargeButton = createButton('Large');
export const PrimaryLink = createButton('PrimaryLink');
export const SecondaryLink = createButton('SecondaryLink');
export const UtilityLink = createButton('UtilityLink');
export const LocationTitleLink = createButton('LocationTitleLink');
export const HintLink = createButton('HintLink');
