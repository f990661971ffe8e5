import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { ROOT } from './processes.mjs';

const NOT_SHIPPED = /\.(test|bench|d)\.tsx?$|\/(testing|node_modules)\//;

/** `file` is the path from the project's root. */
export const readSources = (folder) =>
  readdirSync(path.join(ROOT, folder), { recursive: true })
    .map((name) => path.posix.join(folder, ...name.split(path.sep)))
    .filter((file) => /\.tsx?$/.test(file) && !NOT_SHIPPED.test(file))
    .map((file) => ({ file, code: readFileSync(path.join(ROOT, file), 'utf8') }));
