const WARM_UP_RUNS = 5;
const RUNS = 21;

const printRow = (title: string, text: string) => process.stdout.write(`${title.padEnd(84)}${text}\n`);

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

/** For figures that aren't times, such as a number of renders. `measure` returns the text to print. */
export function printMeasurement(title: string, measure: () => string | Promise<string>): void {
  test(title, async () => void printRow(title, await measure()));
}
