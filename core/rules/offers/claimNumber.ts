export type Receipt = {
  storeNumber?: string;
  /** "MM/dd/yy" or "MM/dd/yyyy" */
  date?: string;
  checkNumber?: string;
  total?: string;
};

const TOTAL = /^(\d|\d[1-9]|[1-9]\d+)(?:\.(\d\d))?$/;
const DATE = /^(\d\d?)\/(\d\d?)\/(?:\d\d)?(\d\d)$/;

/** "12.34" gives "1234" and "12" gives "1200"; nothing for a text that is no such amount. */
export function transformTotal(total = ''): string | undefined {
  const [, dollars, cents = '00'] = TOTAL.exec(total) ?? [];
  return dollars && `${dollars}${cents}`;
}

function yearFirst(date = ''): string | undefined {
  const [, month, day, year] = DATE.exec(date) ?? [];
  return month && day && `${year}${month.padStart(2, '0')}${day.padStart(2, '0')}`;
}

/** The number under which the loyalty service knows a receipt. A part that cannot be read stays empty. */
export function createClaimNumber({ storeNumber, date, checkNumber, total }: Receipt = {}): string | undefined {
  if (!storeNumber && !date && !checkNumber && !total) return undefined;
  return [storeNumber, yearFirst(date), checkNumber, transformTotal(total)].join('-');
}
