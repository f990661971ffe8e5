const path = require('node:path');
const weights = require('../src/assets/fonts/weights.json');

/** Without the weight and style of each font file, Android uses the system's font for bold and italic text. */
module.exports = function androidFonts(files) {
  return files.flatMap((file) => {
    const name = path.basename(file, '.ttf');
    const [family, face] = name.split('-');
    const weight = Object.entries(weights).find(([word]) => face.startsWith(word))?.[1] ?? 400;
    const fontDefinitions = [{ path: file, weight, style: face.endsWith('Italic') ? 'italic' : 'normal' }];
    return [name, family].map((fontFamily) => ({ fontFamily, fontDefinitions }));
  });
};
