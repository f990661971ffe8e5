interface Contents {
  /** A control in the card does the same as a press on the card, so the Tab key skips the card. */
  hasOwnControl?: boolean;
  /** A control in the card does something else. */
  hasOtherControls?: boolean;
}

/** Returns the accessibility props of a pressable card, or `undefined` if it has no controls and is simply a button. */
export function getPressAreaProps(name: string | undefined, { hasOwnControl, hasOtherControls }: Contents) {
  if (!hasOwnControl && !hasOtherControls) return undefined;
  // Use a group, because screen readers can't reach controls inside a button.
  return { role: 'group', accessible: false, 'aria-label': name, tabIndex: hasOwnControl ? -1 : undefined } as const;
}
