import { createButton } from './createButton';

/** The key under which the theme sets the styles of `BaseButton`. */
export enum EBaseButton {
  Base = 'Base',
}

// The argument of `createButton` is the key of the theme entry that styles the button.

/** A button with little style of its own. The caller styles it. */
export const BaseButton = createButton(EBaseButton.Base);
export const PrimaryButton = createButton('Primary');
/** A black button with white text. */
export const PrimaryBlackButton = createButton('PrimaryBlack');
export const PrimarySmallButton = createButton('PrimarySmall');
export const SecondaryButton = createButton('Secondary');
/** A white button with a black border and black text. */
export const SecondaryBlackButton = createButton('SecondaryBlack');
export const SecondarySmallButton = createButton('SecondarySmall');
/** A filled button with large text. */
export const LargeButton = createButton('Large');
/** A button that looks like a link, with larger text than `SecondaryLink`. */
export const PrimaryLink = createButton('PrimaryLink');
/** A button that looks like a link, with smaller text than `PrimaryLink`. */
export const SecondaryLink = createButton('SecondaryLink');
/** A small link, such as "Sign Out" in a header. */
export const UtilityLink = createButton('UtilityLink');
/** A link with larger text than `PrimaryLink`, for example for a restaurant's name. */
export const LocationTitleLink = createButton('LocationTitleLink');
/** A link as small as a hint text, such as "Edit" on a saved card. */
export const HintLink = createButton('HintLink');
