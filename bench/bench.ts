const WARM_UP_RUNS = 5;
const RUNS = 21;

const printRow = (title: string, text: string) => process.stdout.write(`${title.padEnd(84)}${text}\n`);

/** Prints the median time of several runs. */
export function bench(title: string, { targetMs }: { targetMs: number }, run: () => unknown): void {
  test(title, () => {
    const times = Array.from({ length: WARM_UP_RUNS + RUNS }, () => {
      const start = process.hrtime.bigint();
      run();
      return Number(process.hrtime.bigint() - start) / 1e6;
    });
    const median = times.slice(WARM_UP_RUNS).sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
    printRow(title, `${median.toFixed(2)} ms (target ${targetMs} ms${median > targetMs ? ', MISSED' : ''})`);
  });
}

/** For a measurement such as a number of renders. To measure a time, call `bench`. */
export function printMeasurement(title: string, measure: () => string | Promise<string>): void {
  test(title, async () => void printRow(title, await measure()));
}
