interface Contents {
  /** One of the controls inside does what a press of the area does, so the keyboard needs no second stop. */
  hasOwnControl?: boolean;
  hasOtherControls?: boolean;
}

/** A pressable card with controls inside is a group: as one button it would hide them from screen readers. */
export function pressAreaProps(name: string | undefined, { hasOwnControl, hasOtherControls }: Contents) {
  if (!hasOwnControl && !hasOtherControls) return undefined;
  return { role: 'group', accessible: false, 'aria-label': name, tabIndex: hasOwnControl ? -1 : undefined } as const;
}
