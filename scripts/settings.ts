import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parseEnv } from 'node:util';
import { loadEnv } from 'vite';
import { settingFaults } from '../src/settings.schema.ts';

const root = fileURLToPath(new URL('..', import.meta.url));

/** The settings of a build: .env.example holds the defaults, .env files and the shell override. */
export function readSettings(mode: string): Record<string, string> {
  const defaults = parseEnv(readFileSync(`${root}.env.example`, 'utf8')) as Record<string, string>;
  const values = { ...defaults, ...loadEnv(mode, root, 'VITE_') };
  const faults = settingFaults(values);
  if (faults.length > 0) throw new Error(`Settings (see .env.example):\n${faults.join('\n')}`);
  return values;
}
