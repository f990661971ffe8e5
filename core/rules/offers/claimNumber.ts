/** A paper receipt, with which the customer can claim points for a purchase. */
export type Receipt = {
  storeNumber?: string;
  /** "MM/dd/yy" or "MM/dd/yyyy" */
  date?: string;
  checkNumber?: string;
  total?: string;
};

const TOTAL = /^(\d|\d[1-9]|[1-9]\d+)(?:\.(\d\d))?$/;
const DATE = /^(\d\d?)\/(\d\d?)\/(?:\d\d)?(\d\d)$/;

/** Converts "12.34" to "1234", and "12" to "1200". Returns `undefined` for other formats, such as "12.3". */
export function transformTotal(total = ''): string | undefined {
  const [, dollars, cents = '00'] = TOTAL.exec(total) ?? [];
  return dollars && `${dollars}${cents}`;
}

function yearFirst(date = ''): string | undefined {
  const [, month, day, year] = DATE.exec(date) ?? [];
  return month && day && `${year}${month.padStart(2, '0')}${day.padStart(2, '0')}`;
}

/** Returns a number such as "42-240602-1057-1234". Parts that can't be read stay empty. */
export function createClaimNumber({ storeNumber, date, checkNumber, total }: Receipt = {}): string | undefined {
  if (!storeNumber && !date && !checkNumber && !total) return undefined;
  return [storeNumber, yearFirst(date), checkNumber, transformTotal(total)].join('-');
}
