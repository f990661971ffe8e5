// Each key must match the file's name (for Android) and the font's name inside the file (for iOS).

export const iconFontFile: Record<string, number> = { zaderuzuzar: require('./zaderuzuzar.ttf') };

/**
 * The paths are written out in full because Metro resolves `require` when it builds the bundle and
 * can't follow a path put together from the key. The numbers are Metro's ids for the files. A
 * renamed font needs a new key and a new path here.
 */
export const mervosFontFiles: Record<string, number> = {
  'HelveticaNeueLTStd-BdCn': require('./mervos/HelveticaNeueLTStd-BdCn.ttf'),
  'MervosSirloin-Black': require('./mervos/MervosSirloin-Black.ttf'),
  'MervosSirloin-Bold': require('./mervos/MervosSirloin-Bold.ttf'),
  'MervosSirloin-ExtraBold': require('./mervos/MervosSirloin-ExtraBold.ttf'),
  'MervosSirloin-Regular': require('./mervos/MervosSirloin-Regular.ttf'),
  'MervosSmoked-Bold': require('./mervos/MervosSmoked-Bold.ttf'),
  'MervosSmoked-Regular': require('./mervos/MervosSmoked-Regular.ttf'),
  'MervosSmoked-RegularItalic': require('./mervos/MervosSmoked-RegularItalic.ttf'),
  'MervosSmokedCondensed-Regular': require('./mervos/MervosSmokedCondensed-Regular.ttf'),
};

/**
 * Weight and slant are part of the key, so each style is an entry of its own. Among the Barlow
 * faces only Medium has an italic, and among the semi-condensed ones only Black.
 */
export const zaqFontFiles: Record<string, number> = {
  'Barlow-Bold': require('./zaq/Barlow-Bold.ttf'),
  'Barlow-ExtraBold': require('./zaq/Barlow-ExtraBold.ttf'),
  'Barlow-Medium': require('./zaq/Barlow-Medium.ttf'),
  'Barlow-MediumItalic': require('./zaq/Barlow-MediumItalic.ttf'),
  'Barlow-Regular': require('./zaq/Barlow-Regular.ttf'),
  'BarlowSemiCondensed-Black': require('./zaq/BarlowSemiCondensed-Black.ttf'),
  'BarlowSemiCondensed-BlackItalic': require('./zaq/BarlowSemiCondensed-BlackItalic.ttf'),
  'BarlowSemiCondensed-Bold': require('./zaq/BarlowSemiCondensed-Bold.ttf'),
  'BarlowSemiCondensed-ExtraBold': require('./zaq/BarlowSemiCondensed-ExtraBold.ttf'),
  'BarlowSemiCondensed-Regular': require('./zaq/BarlowSemiCondensed-Regular.ttf'),
};

/**
 * Bold and ExtraBold have an italic here, Medium and Regular don't. A style that needs another
 * combination needs its font file and an entry first.
 */
export const nobixFontFiles: Record<string, number> = {
  'TraylaSans2024-Bold': require('./nobix/TraylaSans2024-Bold.ttf'),
  'TraylaSans2024-BoldItalic': require('./nobix/TraylaSans2024-BoldItalic.ttf'),
  'TraylaSans2024-ExtraBold': require('./nobix/TraylaSans2024-ExtraBold.ttf'),
  'TraylaSans2024-ExtraBoldItalic': require('./nobix/TraylaSans2024-ExtraBoldItalic.ttf'),
  'TraylaSans2024-Medium': require('./nobix/TraylaSans2024-Medium.ttf'),
  'TraylaSans2024-Regular': require('./nobix/TraylaSans2024-Regular.ttf'),
};
