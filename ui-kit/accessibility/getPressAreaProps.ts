/** Tells which controls a pressable card contains. */
interface Contents {
  /**
   * True if the card contains a control with the same action as a press on the card, such as a check box. Then the Tab
   * key skips the card, because the control is enough.
   */
  hasOwnControl?: boolean;
  /** True if a control in the card has a different action than the card. */
  hasOtherControls?: boolean;
}

/**
 * Returns the accessibility props of a pressable card that contains controls. Without controls, returns `undefined`, so
 * that the card keeps its default role, `button`.
 */
export function getPressAreaProps(name: string | undefined, { hasOwnControl, hasOtherControls }: Contents) {
  if (!hasOwnControl && !hasOtherControls) return undefined;
  // Use a group, because screen readers can't reach controls inside a button.
  return { role: 'group', accessible: false, 'aria-label': name, tabIndex: hasOwnControl ? -1 : undefined } as const;
}
