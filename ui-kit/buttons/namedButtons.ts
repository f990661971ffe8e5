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
/** Links are as small as their texts, but fingers need at least 24 points. */
const LINK = { hitSlop: 6 };

export const PrimaryLink = createButton('PrimaryLink', LINK);
export const SecondaryLink = createButton('SecondaryLink', LINK);
export const UtilityLink = createButton('UtilityLink', LINK);
export const LocationTitleLink = createButton('LocationTitleLink', LINK);
export const HintLink = createButton('HintLink', LINK);
