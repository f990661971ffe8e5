import type { Reporter, TestCase, TestError, TestResult } from '@playwright/test/reporter';
import type { Timing } from './benchmark';
import { median, percentile, printRow } from './figures';

type Run = Timing & { brand: string; title: string; slowdown: number };

const TARGETS = [
  { slowdown: 1, figure: 'paintMs', share: 1, ms: 100, text: 'next paint, slowest press' },
  { slowdown: 4, figure: 'paintMs', share: 0.75, ms: 200, text: 'next paint, three in four, slowed' },
  { slowdown: 1, figure: 'usableMs', share: 0.75, ms: 200, text: 'usable, three in four' },
  { slowdown: 4, figure: 'usableMs', share: 0.75, ms: 500, text: 'usable, three in four, slowed' },
] as const;

/** The press's median measurements on a CPU that is `slowdown` times slower. */
function timingOf(runs: Run[], title: string, slowdown: number): Timing | undefined {
  const repeats = runs.filter((run) => run.title === title && run.slowdown === slowdown);
  if (repeats.length === 0) return undefined;
  const middle = (figure: keyof Timing) => Math.round(median(repeats.map((run) => run[figure])));
  return { paintMs: middle('paintMs'), usableMs: middle('usableMs'), serverMs: middle('serverMs') };
}

function cellOf(timing?: Timing): string {
  if (!timing) return '–';
  const { paintMs, usableMs, serverMs } = timing;
  return `${paintMs} / ${usableMs} ms${serverMs ? ` (+ ${serverMs} server)` : ''}`;
}

function printBrand(brand: string, runs: Run[]) {
  const titles = [...new Set(runs.map(({ title }) => title))];
  console.log();
  printRow(`${brand}: next paint / result usable`, ['full speed', 'four times slower']);
  for (const title of titles) {
    printRow(`  ${title}`, [cellOf(timingOf(runs, title, 1)), cellOf(timingOf(runs, title, 4))]);
  }

  for (const { slowdown, figure, share, ms, text } of TARGETS) {
    const values = titles.flatMap((title) => timingOf(runs, title, slowdown)?.[figure] ?? []);
    if (values.length === 0) continue;
    const reached = percentile(values, share);
    printRow(`${brand}: ${text}`, [`${reached} ms (target ${ms} ms${reached > ms ? ', MISSED' : ''})`]);
  }
}

/** Prints how fast each brand's app responds to presses, and compares the times with `TARGETS`. */
export default class PressTable implements Reporter {
  runs: Run[] = [];

  printsToStdio = () => true;

  onError = ({ message }: TestError) => console.log(message);

  onStdOut = (text: string | Buffer) => void process.stdout.write(text);

  onTestEnd({ title, parent }: TestCase, { annotations, errors }: TestResult) {
    const brand = parent.project()?.name;
    for (const { message } of errors) console.log(`${brand}, ${title}: ${message}`);
    for (const { type, description } of annotations) {
      if (type === 'timing' && description) this.runs.push({ brand, ...JSON.parse(description) });
    }
  }

  onEnd() {
    for (const brand of new Set(this.runs.map((run) => run.brand))) {
      const runsOfBrand = this.runs.filter((run) => run.brand === brand);
      printBrand(brand, runsOfBrand);
    }
  }
}
