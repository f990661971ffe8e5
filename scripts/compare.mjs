// npm run compare [commit]: simulates customers, and prints what went wrong, or differs from the commit. See
// mobile/compare.
import './install.mjs';
import { execFileSync, spawnSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  lstatSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  readlinkSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import path from 'node:path';
import { exitWithMessage, readOptions } from './options.mjs';
import { printInterruptedVisits } from './printInterruptedVisits.mjs';
import { ROOT, run } from './processes.mjs';

const FOLDER = path.join(ROOT, '.cache/compare');
const EARLIER = path.join(FOLDER, 'earlier');
/** Copied into the earlier commit's folder, so that both apps have the same customers and servers. */
const SHARED = ['mobile/compare', 'mobile/testing/killApp.ts', 'testing/random.ts', 'testing/transform.js', 'sandbox'];

const git = (...args) => execFileSync('git', args, { cwd: ROOT, encoding: 'utf8' }).trim();

/** Links the installed packages, so that npm needn't install them again. */
function linkPackages(folder) {
  const target = path.join(EARLIER, folder);
  mkdirSync(target, { recursive: true });
  for (const name of readdirSync(path.join(ROOT, folder))) {
    const source = path.join(ROOT, folder, name);
    if (name.startsWith('@')) linkPackages(path.join(folder, name));
    // Our own packages are relative symlinks. Copied, they lead to the earlier commit's files.
    else symlinkSync(lstatSync(source).isSymbolicLink() ? readlinkSync(source) : source, path.join(target, name));
  }
}

/** Commits with the same string can share their installed packages. */
function installedPackages(root) {
  const { packages } = JSON.parse(readFileSync(path.join(root, 'package-lock.json'), 'utf8'));
  return JSON.stringify(Object.entries(packages).filter(([folder]) => folder.includes('node_modules/')));
}

function extractCommit(commit) {
  rmSync(EARLIER, { recursive: true, force: true });
  mkdirSync(EARLIER, { recursive: true });
  const archive = execFileSync('git', ['archive', commit], { cwd: ROOT, maxBuffer: 2 ** 30 });
  execFileSync('tar', ['-x', '-C', EARLIER], { input: archive });
  if (installedPackages(EARLIER) === installedPackages(ROOT)) {
    for (const folder of ['node_modules', 'mobile/node_modules']) {
      if (existsSync(path.join(ROOT, folder))) linkPackages(folder);
    }
  } else {
    console.log('Installing the packages of the earlier commit…');
    execFileSync('npm', ['ci', '--loglevel=error'], { cwd: EARLIER, stdio: 'inherit' });
  }
  for (const shared of SHARED) {
    rmSync(path.join(EARLIER, shared), { recursive: true, force: true });
    cpSync(path.join(ROOT, shared), path.join(EARLIER, shared), { recursive: true });
  }
  // The copied sandbox imports the domain, whose earlier version may not fit.
  for (const part of ['package.json', 'domain']) {
    cpSync(path.join(ROOT, 'core', part), path.join(EARLIER, 'sandbox/node_modules/@corvane/core', part), {
      recursive: true,
    });
  }
}

/** Writes a log of each visit into the folder `side` of `.cache/compare`. */
function makeVisits(
  root,
  side,
  { brand = '', orders, seed, only = '', time = '', dish = '', other = '' },
  customer = '',
) {
  const COMPARE_FOLDER = path.join(FOLDER, side);
  rmSync(COMPARE_FOLDER, { recursive: true, force: true });
  mkdirSync(COMPARE_FOLDER, { recursive: true });
  // A third of the cores, because this can run twice at the same time, and the computer must stay usable.
  const args = ['-c', 'mobile/compare/jest.config.js', '--maxWorkers=33%', `${brand}.orders`];
  const env = {
    COMPARE_FOLDER,
    COMPARE_ORDERS: orders,
    COMPARE_SEED: seed,
    COMPARE_ONLY: only,
    COMPARE_TIME: time,
    COMPARE_DISH: dish,
    COMPARE_OTHER: other,
    COMPARE_CUSTOMER: customer,
  };
  return run('jest', args, { cwd: path.relative(ROOT, root), env }).catch(({ message }) => console.log(message));
}

const readLogs = (side) =>
  new Map(
    readdirSync(path.join(FOLDER, side)).map((name) => [name, readFileSync(path.join(FOLDER, side, name), 'utf8')]),
  );

/** `lines` are changed lines with their neighbours, and `heading` is the log's last heading above them. */
function findDifferences(...sides) {
  const { stdout } = spawnSync('git', ['diff', '--no-index', '--no-color', '-U2', ...sides], {
    cwd: FOLDER,
    encoding: 'utf8',
    maxBuffer: 2 ** 30,
  });
  return stdout.split(/^diff --git .*$/m).flatMap((file) => {
    const visit = /^\+\+\+ .*\/(.+)\.txt/m.exec(file)?.[1];
    if (!visit) return [];
    const [, ...places] = file.split(/^@@ .*? @@ ?/m);
    return places.map((place) => {
      const [heading, ...lines] = place.trimEnd().split('\n');
      return { visit, heading, lines, change: lines.filter((line) => /^[-+]/.test(line)).join('\n') };
    });
  });
}

function printDifferences(differences, present) {
  const visitsWith = new Map();
  for (const { visit, change } of differences) visitsWith.set(change, (visitsWith.get(change) ?? new Set()).add(visit));

  const printedChanges = new Set();
  let printedVisit;
  for (const { visit, heading, lines, change } of differences) {
    if (printedChanges.has(change)) continue;
    printedChanges.add(change);
    if (visit !== printedVisit) {
      const [opening, ...steps] = present
        .get(`${visit}.txt`)
        .split(/\n(?=\S)/, 1)[0]
        .split('\n');
      console.log(`\n━━ ${visit}: ${opening}\n${steps.join('\n')}`);
    }
    printedVisit = visit;
    const others = [...visitsWith.get(change)].filter((other) => other !== visit);
    console.log(`\n── ${heading}${others.length > 0 ? ` (also in ${others.join(', ')})` : ''}\n${lines.join('\n')}`);
  }
  console.log(`\n${printedChanges.size} differences`);
}

function summarise(logs) {
  const count = (heading) => [...logs.values()].reduce((sum, text) => sum + text.split(`\n${heading}`).length - 1, 0);
  return `${logs.size} visits, ${count('A placed order')} orders placed, ${count('This failed')} steps impossible`;
}

/** Repeats the visits with ids of another form, and prints what changes. */
async function compareIds() {
  const present = readLogs('present-orders');
  const spellings = ['smallNumbers', 'capitalWords'];
  await Promise.all(spellings.map((ids) => makeVisits(ROOT, ids, { ...options, other: ids })));
  for (const ids of spellings) {
    console.log(`\nWith ${ids} as ids:`);
    printDifferences(findDifferences('present-orders', ids), present);
  }
}

/** Simulates each customer without and with interruptions, and prints what these have changed. */
async function compareDisturbed() {
  await Promise.all(['calm', 'disturbed'].map((customer) => makeVisits(ROOT, `${customer}-orders`, options, customer)));
  const [calm, disturbed] = ['calm-orders', 'disturbed-orders'].map(readLogs);
  printInterruptedVisits(calm, disturbed);
  console.log(`calm: ${summarise(calm)}\ndisturbed: ${summarise(disturbed)}`);
  printDeadEnds(disturbed);
}

async function compareCommit(commit) {
  if (commit) {
    try {
      extractCommit(git('rev-parse', '--verify', `${commit}^{commit}`));
    } catch (error) {
      exitWithMessage(error.message);
    }
  }
  await Promise.all([
    commit && makeVisits(EARLIER, 'earlier-orders', options),
    makeVisits(ROOT, 'present-orders', options),
  ]);
  const present = readLogs('present-orders');
  if (commit) {
    printDifferences(findDifferences('earlier-orders', 'present-orders'), present);
    console.log(`earlier: ${summarise(readLogs('earlier-orders'))}\npresent: ${summarise(present)}`);
  }
  printDeadEnds(present);
}

function printDeadEnds(logs) {
  let count = 0;
  for (const [name, text] of logs) {
    const [opening, ...parts] = text.split(/\n(?=\S)/);
    const ends = parts.filter((part) => part.startsWith('Dead end'));
    if (ends.length > 0) console.log(`\n━━ ${path.parse(name).name}: ${opening}`);
    for (const end of ends) console.log(`\n── ${end}`);
    count += ends.length;
  }
  console.log(`\n${logs.size} visits, ${count} dead ends`);
}

const commit = process.argv[2]?.startsWith('-') ? undefined : process.argv.splice(2, 1)[0];
const options = readOptions('npm run compare [commit]', {
  brand: { type: 'string', help: 'Mervos, ZAQ or Nobix; all when not given' },
  orders: { type: 'string', default: '20', help: 'how many visits to each brand' },
  seed: { type: 'string', default: '1', help: 'another number gives other orders' },
  only: { type: 'string', help: 'makes only the visit with this number' },
  dish: { type: 'string', help: 'the id of a product that all customers want, such as blue-plate' },
  time: { type: 'string', help: 'when all visits begin, such as 09:30; random when not given' },
  disturbed: { type: 'boolean', help: 'compares each visit with the same one with interruptions' },
  other: { type: 'boolean', help: 'the servers use other forms of responses and ids' },
});
if (commit && options.disturbed)
  exitWithMessage('--disturbed compares visits to the present app, so leave out the commit.');
if (options.other) options.other = 'longNumbers';
await (options.disturbed ? compareDisturbed() : compareCommit(commit));
if (options.other && !options.disturbed) await compareIds();
