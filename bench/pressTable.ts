import type { Reporter, TestCase, TestError, TestResult } from '@playwright/test/reporter';
import type { Timing } from './timePress';

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]?.toFixed(0) ?? '–';

const printRow = (title: string, cells: string[]) =>
  console.log(title.padEnd(60) + cells.map((cell) => cell.padEnd(24)).join(''));

/** Prints the median of each timed press. */
export default class PressTable implements Reporter {
  timings: (Timing & { type: string })[] = [];

  onError = ({ message }: TestError) => console.log(message);

  onTestEnd({ title }: TestCase, { annotations, errors }: TestResult) {
    for (const { message } of errors) console.log(`${title}: ${message}`);
    for (const { type, description } of annotations) {
      if (type.startsWith('timing') && description) this.timings.push({ type, ...JSON.parse(description) });
    }
  }

  onEnd() {
    printRow('press: next paint / result usable', ['full speed', 'four times slower']);
    for (const title of new Set(this.timings.map((timing) => timing.title))) {
      const cells = ['timing ×1', 'timing ×4'].map((type) => {
        const runs = this.timings.filter((timing) => timing.title === title && timing.type === type);
        return `${median(runs.map(({ paintMs }) => paintMs))} / ${median(runs.map(({ usableMs }) => usableMs))} ms`;
      });
      printRow(title, cells);
    }
  }
}
