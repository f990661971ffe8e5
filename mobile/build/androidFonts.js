const path = require('node:path');
const weights = require('../src/assets/fonts/weights.json');

/**
 * Android draws a text with a weight or in italics in the system's font, unless its face says in an XML resource what it
 * is. As in a browser and on iOS, a style may name the face (Barlow-Bold) or the family (Barlow) and a weight.
 */
module.exports = function androidFonts(files) {
  return files.flatMap((file) => {
    const name = path.basename(file, '.ttf');
    const [family, face] = name.split('-');
    const weight = Object.entries(weights).find(([word]) => face.startsWith(word))?.[1] ?? 400;
    const fontDefinitions = [{ path: file, weight, style: face.endsWith('Italic') ? 'italic' : 'normal' }];
    return [name, family].map((fontFamily) => ({ fontFamily, fontDefinitions }));
  });
};
