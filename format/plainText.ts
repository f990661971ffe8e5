/** The zeros of the scripts whose keyboards have digits of their own. The other nine digits follow each. */
const ZEROS = '٠۰०০੦૦୦௦౦೦൦๐໐༠၀០';

/** "٣١٢", "۳۱۲" and "３１２" as "312". The Arabic decimal sign becomes a point. */
export const withPlainDigits = (text: string): string =>
  text
    // Of all compatible characters, only the full-width ones: "12½" would become "121⁄2".
    .replace(/[！-～\u3000]/g, (wide) => wide.normalize('NFKC'))
    .replaceAll('٫', '.')
    .replace(/\p{Nd}/gu, (digit) => {
      const distances = [...ZEROS].map((zero) => digit.charCodeAt(0) - zero.charCodeAt(0));
      return String(distances.find((distance) => distance >= 0 && distance <= 9) ?? digit);
    });

/** An amount as it was typed or pasted, the way numbers are written: "$4", "5,50" and "1,234.5" give "4", "5.50" and "1234.5". */
export const asPlainAmount = (text: string): string =>
  withPlainDigits(text)
    .replace(/^[^\d.,]+|[^\d.,]+$/g, '')
    // These separate thousands. A lone point doesn't, however many digits follow it.
    .replace(/,(?=\d{3}$)|[.,](?=\d{3}[.,])/g, '')
    .replaceAll(',', '.');

/** For codes of plain letters and digits: "FİVEOFF" from a Turkish keyboard, or "𝗙𝗜𝗩𝗘𝗢𝗙𝗙" from a post, is "FIVEOFF". */
export const withPlainLetters = (text: string): string =>
  withPlainDigits(text).normalize('NFKD').replace(/\p{M}/gu, '').replaceAll('ı', 'i');
