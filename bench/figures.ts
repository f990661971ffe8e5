/** A `share` of 0.5 is the median. Returns `NaN` for an empty list. */
export const percentile = (values: number[], share: number) =>
  [...values].sort((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? Number.NaN;

export const median = (values: number[]) => percentile(values, 0.5);

export const printRow = (title: string, cells: string[] = []) =>
  console.log(`${title.padEnd(56)}${cells.map((cell) => cell.padEnd(32)).join('')}`.trimEnd());
