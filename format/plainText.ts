/** The digit zero of other scripts, such as Arabic and Thai. In Unicode, the digits 1 to 9 follow each zero. */
const ZEROS = '٠۰०০੦૦୦௦౦೦൦๐໐༠၀០';

/** Converts digits of other scripts, and full-width characters: "٣١٢" becomes "312", and "ＡＢ１" becomes "AB1". */
export const withPlainDigits = (text: string): string =>
  text
    // Normalize only full-width characters. Normalizing the whole string would turn "12½" into "121⁄2".
    .replace(/[！-～\u3000]/g, (wide) => wide.normalize('NFKC'))
    .replaceAll('٫', '.')
    .replace(/\p{Nd}/gu, (digit) => {
      const distances = [...ZEROS].map((zero) => digit.charCodeAt(0) - zero.charCodeAt(0));
      return String(distances.find((distance) => distance >= 0 && distance <= 9) ?? digit);
    });

/** Normalizes an amount that a customer has typed: "$4", "5,50" and "1,234.5" become "4", "5.50" and "1234.5". */
export const asPlainAmount = (text: string): string =>
  withPlainDigits(text)
    .replace(/^[^\d.,]+|[^\d.,]+$/g, '')
    // Remove thousands separators. If a point is the only separator, it is the decimal point, even in "1.234".
    .replace(/,(?=\d{3}$)|[.,](?=\d{3}[.,])/g, '')
    .replaceAll(',', '.');

/** Replaces accented and styled letters: "FİVEOFF", from a Turkish keyboard, and "𝗙𝗜𝗩𝗘𝗢𝗙𝗙" become "FIVEOFF". */
export const withPlainLetters = (text: string): string =>
  withPlainDigits(text).normalize('NFKD').replace(/\p{M}/gu, '').replaceAll('ı', 'i');
