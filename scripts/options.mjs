import { parseArgs } from 'node:util';
import brands from '../mobile/build/brands.js';
import { buildKeys } from '../mobile/build/buildKeys.js';

export const BRAND_OPTION = { type: 'string', default: 'Mervos', help: Object.keys(brands).join(', ') };

export function exitWithMessage(sentence) {
  console.error(sentence);
  process.exit(1);
}

function describe(command, options) {
  const rows = Object.entries(options).map(([name, { help, default: usual }]) => {
    return `  --${name.padEnd(9)} ${help}${usual ? ` (${usual} when not given)` : ''}`;
  });
  return [`${command} -- [options]`, ...rows].join('\n');
}

/** `--help` prints the `help` text of each option. An unknown option ends the command. */
export function readOptions(command, options) {
  const usage = describe(command, options);
  // npm keeps an option before "--" for itself, and sets a variable such as `npm_config_brand`.
  const isKept = (name) => process.env[`npm_config_${name}`] !== undefined;
  if (Object.keys(options).some(isKept)) exitWithMessage(`Write "--" before the options.\n\n${usage}`);
  try {
    const { values } = parseArgs({ options: { ...options, help: { type: 'boolean' } } });
    if (!values.help) return values;
  } catch (error) {
    // Without Node's remark about "positional arguments".
    exitWithMessage(`${error.message.split('. ')[0]}.\n\n${usage}`);
  }
  console.log(usage);
  process.exit();
}

/** If a variable is invalid, prints the reason and ends the command. */
export function setBuildVariables(variables) {
  Object.assign(process.env, variables);
  try {
    buildKeys();
  } catch (error) {
    exitWithMessage(error.message);
  }
}
