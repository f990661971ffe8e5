import { htmlToText } from '../../rules/values/htmlToText';
import { isEmptyRecord, isRecord } from '../../rules/values/isRecord';

// What nobody reads is not checked. A field of another form costs only itself (`recordOf`), unless price, quantity or
// choices depend on it, or the rest would say something untrue without it (`wholeRecord`). Ids are texts, and amounts are
// numbers, however a server sends them.
//
// What is empty is missing. `createBaseQuery` has already removed nulls, and empty texts unless they are an editor's. An empty
// list or a 0 mostly says something, such as "no more offers" or "free". Where it doesn't, the field is `filled` or `positive`.

type Fields = Record<string, unknown>;
type ReportLeftOut = (entry: string | number) => void;

/**
 * Reads a value from outside: gives it in the form on which the app relies, `undefined` if it can't be read, or `null` if it
 * says nothing. The value itself never changes. Only what differs is copied, because a menu has tens of thousands of records.
 */
export type Parser = (value: unknown, reportLeftOut: ReportLeftOut) => unknown;

const isFields = (value: unknown): value is Fields => isRecord(value) && !Array.isArray(value);

/** A text or an id. Some servers send their ids as numbers. One that is too long for a number has lost its last digits. */
export const string: Parser = (value) => {
  if (typeof value === 'string') return value;
  return typeof value === 'number' && Math.abs(value) <= Number.MAX_SAFE_INTEGER ? String(value) : undefined;
};

/** The words of a rich text, with each paragraph on a line of its own. */
function wordsOf({ nodeType, value, content }: Fields): string {
  if (!Array.isArray(content)) return typeof value === 'string' ? value : '';
  const lineEnd = nodeType === 'document' || String(nodeType).endsWith('list') ? '\n' : '';
  return content.filter(isFields).map(wordsOf).join(lineEnd);
}

/** A text that people read. Whoever has written it may have used HTML, or a rich text. */
export const displayString: Parser = (value, reportLeftOut) => {
  const written = string(isFields(value) && 'nodeType' in value ? wordsOf(value) : value, reportLeftOut);
  return typeof written === 'string' ? htmlToText(written) : undefined;
};

const PLAIN_NUMBER = /^-?\d*\.?\d+$/;

/** An amount or a count. Some servers send them as texts: "4.99". */
export const number: Parser = (value) => {
  if (typeof value === 'number') return value;
  return typeof value === 'string' && PLAIN_NUMBER.test(value) ? Number(value) : undefined;
};

/** A limit or a count. Where there is none, some servers send 0 or -1. */
export const positiveNumber: Parser = (value, reportLeftOut) => {
  const amount = number(value, reportLeftOut);
  return typeof amount === 'number' && amount <= 0 ? null : amount;
};

/** "0001-01-01T00:00:00" or "00/00/0000", which some servers write where there is no date. A range from the year 1 on is one. */
const NO_DATE = /^(000[01]-|\d\d\/\d\d\/000[01])[^/]*$/;

/** A date, a weekday or a time of day. Of a number, nobody can tell what it counts. */
export const dateOrTime: Parser = (value) => {
  if (typeof value !== 'string') return undefined;
  return NO_DATE.test(value) ? null : value;
};

/** A switch, which may come as a text. */
export const boolean: Parser = (value) => {
  if (value === 'true' || value === 'false') return value === 'true';
  return typeof value === 'boolean' ? value : undefined;
};

/** For an answer without a body. */
export const emptyBody: Parser = (value) => (value === null ? value : undefined);

/** The first shape that fits. */
export const anyOf =
  (...shapes: Parser[]): Parser =>
  (value, reportLeftOut) => {
    for (const shape of shapes) {
      const read = shape(value, reportLeftOut);
      if (read !== undefined) return read;
    }
    return undefined;
  };

const unlessSame = (list: unknown[], read: unknown[]) => (read.some((item, at) => item !== list[at]) ? read : list);

/** One bad entry costs nothing but itself. */
export const listOf =
  (entry: Parser): Parser =>
  (value, reportLeftOut) => {
    if (!Array.isArray(value)) return undefined;
    const read = value.map((item) => entry(item, reportLeftOut));
    if (!read.some((item) => item === undefined || item === null)) return unlessSame(value, read);
    return read.filter((item, at) => {
      if (item === undefined) reportLeftOut(at);
      return item !== undefined && item !== null;
    });
  };

export const isNonEmptyObject = (value: unknown) => isRecord(value) && !isEmptyRecord(value);

/** A list that says something only by what it holds. */
export const nonEmptyList =
  (list: Parser): Parser =>
  (value, reportLeftOut) => {
    const read = list(value, reportLeftOut);
    return Array.isArray(read) && read.length === 0 ? null : read;
  };

/** For parts that nobody may miss: a combo without its side would be another meal. */
export const strictListOf =
  (entry: Parser): Parser =>
  (value, reportLeftOut) => {
    if (!Array.isArray(value)) return undefined;
    const read = value.map((item) => entry(item, reportLeftOut));
    return read.includes(undefined) ? undefined : unlessSame(value, read);
  };

type Field = { name: string; shape: Parser };

/** A field that says nothing is left out, and so is one that can't be read, unless the record `needsAll`. */
function readFields(value: Fields, fields: Field[], reportLeftOut: ReportLeftOut, needsAll = false) {
  let read = value;
  for (const { name, shape } of fields) {
    const sent = value[name];
    const field = sent === undefined ? undefined : shape(sent, reportLeftOut);
    if (field === sent) continue;
    if (field === undefined) reportLeftOut(name);
    if (field === undefined && needsAll) return undefined;
    if (read === value) read = { ...value };
    if (field === undefined || field === null) delete read[name];
    else read[name] = field;
  }
  return read;
}

/** A record whose keys are ids. One bad entry costs nothing but itself. */
export const mapOf =
  (shape: Parser): Parser =>
  (value, reportLeftOut) => {
    if (!isFields(value)) return undefined;
    const entries = Object.keys(value).map((name) => ({ name, shape }));
    return readFields(value, entries, reportLeftOut);
  };

const recordWith = (shapes: Record<string, Parser>, required: string[], needsAll: boolean): Parser => {
  const fields = Object.entries(shapes).map(([name, shape]) => ({ name, shape }));
  return (value, reportLeftOut) => {
    const read = isFields(value) ? readFields(value, fields, reportLeftOut, needsAll) : undefined;
    return read && required.every((name) => read[name] !== undefined) ? read : undefined;
  };
};

/**
 * A record that is shown as far as it can be read: any other field is left out, so that its default counts. Without a
 * field that `required` names, the record is worth nothing. Fields that are not listed may be anything.
 */
export const recordOf = (shapes: Record<string, Parser> = {}, ...required: string[]) =>
  recordWith(shapes, required, false);

/** A record that is worth nothing if a listed field can't be read. One that `required` doesn't name may be absent. */
export const strictRecord = (shapes: Record<string, Parser>, ...required: string[]) =>
  recordWith(shapes, required, true);

/** For a record of which only some fields cost more than themselves. */
export const allOf =
  (one: Parser, other: Parser): Parser =>
  (value, reportLeftOut) => {
    const read = one(value, reportLeftOut);
    return read === undefined ? undefined : other(read, reportLeftOut);
  };

/**
 * A record that servers write in several ways. `unify` gives it in the one way that the app reads. Unlike a shape, it may copy
 * a record that needs no change.
 */
export const preprocess =
  (unify: (fields: Fields) => Fields, shape: Parser): Parser =>
  (value, reportLeftOut) =>
    shape(isFields(value) ? unify(value) : value, reportLeftOut);

/** For a record of which some servers send only this field's value, without the record around it. */
export const wrapInField =
  (name: string, shape: Parser): Parser =>
  (value, reportLeftOut) => {
    const read = shape(value, reportLeftOut);
    return read === undefined ? undefined : { [name]: read };
  };

/** Several fields of one shape: `recordOf({ ...all(text, 'city', 'state') })`. */
export const fieldsOfType = (shape: Parser, ...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, shape]));

export const records = listOf(recordOf());
export const strings = listOf(string);
export const datesOrTimes = listOf(dateOrTime);
