interface Contents {
  /** True if a control inside does the same as a press on the area. The keyboard then skips the area. */
  hasOwnControl?: boolean;
  /** True if a control inside does something different from a press on the area. */
  hasOtherControls?: boolean;
}

/**
 * Returns the accessibility props of a pressable card that contains controls. The card is a group, because screen
 * readers can't reach controls inside a button.
 */
export function getPressAreaProps(name: string | undefined, { hasOwnControl, hasOtherControls }: Contents) {
  if (!hasOwnControl && !hasOtherControls) return undefined;
  return { role: 'group', accessible: false, 'aria-label': name, tabIndex: hasOwnControl ? -1 : undefined } as const;
}
