import { htmlToText } from '../../rules/values/htmlToText';
import { isEmptyRecord, isRecord } from '../../rules/values/isRecord';

// The building blocks of the parsers in `responseParsers.ts`. Parse only fields that the app uses. All others stay
// unchanged.
//
// - `recordOf` omits a field that can't be parsed, so that the app uses the field's default.
// - `strictRecord` rejects a record with such a field. Use it if the record would be misleading without the field.

type Fields = Record<string, unknown>;
/** Called for each field or list entry that can't be parsed. `entry` is its name or index, for the log. */
type ReportOmitted = (entry: string | number) => void;

/**
 * Converts a value from a response to the form that the app uses. Must not mutate the value.
 *
 * - `undefined` as the result means that the value can't be parsed.
 * - `null` as the result means "no value". For example, some servers send the date "0001-01-01" if there is no date.
 */
export type Parser = (value: unknown, reportOmitted: ReportOmitted) => unknown;

const isPlainObject = (value: unknown): value is Fields => isRecord(value) && !Array.isArray(value);

/** Also accepts ids that come as numbers, unless JavaScript may have rounded them. */
export const string: Parser = (value) => {
  if (typeof value === 'string') return value;
  return typeof value === 'number' && Math.abs(value) <= Number.MAX_SAFE_INTEGER ? String(value) : undefined;
};

/** Returns the plain text of a rich text, with a line break between paragraphs. */
function toPlainText({ nodeType, value, content }: Fields): string {
  if (!Array.isArray(content)) return typeof value === 'string' ? value : '';
  const lineEnd = nodeType === 'document' || String(nodeType).endsWith('list') ? '\n' : '';
  return content.filter(isPlainObject).map(toPlainText).join(lineEnd);
}

/** Parses text that the customer reads. Converts HTML and rich text to plain text. */
export const displayString: Parser = (value, reportOmitted) => {
  const written = string(isPlainObject(value) && 'nodeType' in value ? toPlainText(value) : value, reportOmitted);
  return typeof written === 'string' ? htmlToText(written) : undefined;
};

const PLAIN_NUMBER = /^-?\d*\.?\d+$/;

/** Parses amounts and counts. Converts strings such as "4.99". */
export const number: Parser = (value) => {
  if (typeof value === 'number') return value;
  return typeof value === 'string' && PLAIN_NUMBER.test(value) ? Number(value) : undefined;
};

/** Parses a number for which 0 means "not set", such as a limit. Returns `null` for 0 and negative numbers. */
export const positiveNumber: Parser = (value, reportOmitted) => {
  const amount = number(value, reportOmitted);
  return typeof amount === 'number' && amount <= 0 ? null : amount;
};

/** "0001-01-01T00:00:00" and "00/00/0000" mean "no date". The range "0001-01-01/9999-12-31" means "always". */
const NO_DATE = /^(000[01]-|\d\d\/\d\d\/000[01])[^/]*$/;

/** Returns the same string, or `null` for "no date". Rejects numbers, because their unit is unknown. */
export const dateOrTime: Parser = (value) => {
  if (typeof value !== 'string') return undefined;
  return NO_DATE.test(value) ? null : value;
};

export const boolean: Parser = (value) => {
  if (value === 'true' || value === 'false') return value === 'true';
  return typeof value === 'boolean' ? value : undefined;
};

/** Accepts `null`, which is also the value of an empty response body. Rejects all other values. */
export const emptyBody: Parser = (value) => (value === null ? value : undefined);

export const anyOf =
  (...parsers: Parser[]): Parser =>
  (value, reportOmitted) => {
    for (const parse of parsers) {
      const parsed = parse(value, reportOmitted);
      if (parsed !== undefined) return parsed;
    }
    return undefined;
  };

const hasValue = (item: unknown) => item !== undefined && item !== null;
const hasSameItems = (list: unknown[], other: unknown[]) => list.every((item, at) => item === other[at]);

/** Parses a list, and omits entries that have no value or can't be parsed. */
export const listOf =
  (parseItem: Parser): Parser =>
  (value, reportOmitted) => {
    if (!Array.isArray(value)) return undefined;
    const parsed = value.map((item) => parseItem(item, reportOmitted));
    if (parsed.every(hasValue) && hasSameItems(value, parsed)) return value;
    return parsed.filter((item, at) => {
      if (item === undefined) reportOmitted(at);
      return hasValue(item);
    });
  };

export const isNonEmptyObject = (value: unknown) => isRecord(value) && !isEmptyRecord(value);

/** Creates a parser that returns `null` for an empty list, so that the list counts as missing. */
export const nonEmptyList =
  (parseList: Parser): Parser =>
  (value, reportOmitted) => {
    const parsed = parseList(value, reportOmitted);
    return Array.isArray(parsed) && parsed.length === 0 ? null : parsed;
  };

/** Returns a parser that rejects the whole list if one entry is invalid. */
export const strictListOf =
  (parseItem: Parser): Parser =>
  (value, reportOmitted) => {
    if (!Array.isArray(value)) return undefined;
    const parsed = value.map((item) => parseItem(item, reportOmitted));
    if (parsed.includes(undefined)) return undefined;
    return hasSameItems(value, parsed) ? value : parsed;
  };

type Field = { name: string; parse: Parser };

/** Omits fields that can't be parsed. With `isStrict`, returns `undefined` instead. */
function readFields(value: Fields, fields: Field[], reportOmitted: ReportOmitted, isStrict = false) {
  let parsed = value;
  for (const { name, parse } of fields) {
    const sent = value[name];
    if (sent === undefined) continue;
    const field = parse(sent, reportOmitted);
    if (field === sent) continue;
    const isInvalid = field === undefined;
    if (isInvalid) reportOmitted(name);
    if (isInvalid && isStrict) return undefined;
    // Copy the record only before its first change, because a menu has thousands of records.
    if (parsed === value) parsed = { ...value };
    if (isInvalid || field === null) delete parsed[name];
    else parsed[name] = field;
  }
  return parsed;
}

/** Parses all fields of an object with the same parser, and omits those that have no value or can't be parsed. */
export const mapOf =
  (parse: Parser): Parser =>
  (value, reportOmitted) => {
    if (!isPlainObject(value)) return undefined;
    const entries = Object.keys(value).map((name) => ({ name, parse }));
    return readFields(value, entries, reportOmitted);
  };

const recordWith = (parsers: Record<string, Parser>, required: string[], isStrict: boolean): Parser => {
  const fields = Object.entries(parsers).map(([name, parse]) => ({ name, parse }));
  return (value, reportOmitted) => {
    const parsed = isPlainObject(value) ? readFields(value, fields, reportOmitted, isStrict) : undefined;
    return parsed && required.every((name) => parsed[name] !== undefined) ? parsed : undefined;
  };
};

/** Omits invalid fields. Rejects the record if a `required` field is missing or invalid. */
export const recordOf = (parsers: Record<string, Parser> = {}, ...required: string[]) =>
  recordWith(parsers, required, false);

/** Returns a parser that rejects a record if a field can't be parsed, or if a `required` field is missing. */
export const strictRecord = (parsers: Record<string, Parser>, ...required: string[]) =>
  recordWith(parsers, required, true);

/** For example, use `strictRecord` for important fields, and then `recordOf` for the others. */
export const chainParsers =
  (parseFirst: Parser, parseNext: Parser): Parser =>
  (value, reportOmitted) => {
    const parsed = parseFirst(value, reportOmitted);
    return parsed === undefined ? undefined : parseNext(parsed, reportOmitted);
  };

/** Changes the record with `unify` first, for example because some servers use other field names. */
export const preprocess =
  (unify: (fields: Fields) => Fields, parse: Parser): Parser =>
  (value, reportOmitted) =>
    parse(isPlainObject(value) ? unify(value) : value, reportOmitted);

/** For servers that send only a value instead of the record `{ [name]: value }`. */
export const wrapInField =
  (name: string, parse: Parser): Parser =>
  (value, reportOmitted) => {
    const parsed = parse(value, reportOmitted);
    return parsed === undefined ? undefined : { [name]: parsed };
  };

/** Gives several fields the same parser: `recordOf({ ...fieldsOfType(string, 'city', 'state') })`. */
export const fieldsOfType = (parse: Parser, ...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, parse]));

export const records = listOf(recordOf());
export const strings = listOf(string);
export const datesOrTimes = listOf(dateOrTime);
