/*
 * Merges the app's settings from the example file, the .env files and the shell, and returns them
 * only if each one named in the table of rules is present and well formed. Otherwise it throws.
 */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { parseEnv } from 'node:util';
import { loadEnv } from 'vite';

/**
 * Ends with a slash, because ".." resolves to a folder's URL, so a file name can follow directly.
 */
const root = fileURLToPath(new URL('..', import.meta.url));

const hexId = /^[0-9a-f]{24}$/;

const rules: Record<string, [RegExp, string]> = {
  VITE_PANEL_URL: [/^https?:\/\/[^/\s]+$/, 'a scheme and a host, without a slash at the end'],
  VITE_APP_TOKEN: [/^[a-z]{2}[A-Za-z0-9]{88}$/, 'two lower-case letters and 88 letters or digits'],
  VITE_APP_ID: [hexId, '24 hexadecimal digits'],
  VITE_VIP_ROLE_ID: [hexId, '24 hexadecimal digits'],
  VITE_STORE_URL: [/^https?:\/\/\S+$/, 'a web address'],
  VITE_SECOND_STORE_URL: [/^https?:\/\/\S+$/, 'a web address'],
};

/** Reads and validates the settings. .env files and the shell override .env.example's defaults. */
export function readSettings(mode: string): Record<string, string> {
  const defaults = parseEnv(readFileSync(`${root}.env.example`, 'utf8')) as Record<string, string>;
  const values = { ...defaults, ...loadEnv(mode, root, 'VITE_') };
  // Has to run before the check, which would otherwise report an omitted second address as
  // missing. An empty one falls back to the first store too.
  values.VITE_SECOND_STORE_URL ||= values.VITE_STORE_URL ?? '';
  // Collects the errors instead of stopping at the first, so that one run shows everything to
  // correct.
  const errors = Object.entries(rules).flatMap(([name, [pattern, meaning]]) => {
    const value = values[name];
    if (!value) return [`${name} is missing: it must be ${meaning}.`];
    // The value isn't printed, because the token is secret.
    return pattern.test(value) ? [] : [`${name} is malformed: it must be ${meaning}.`];
  });
  if (errors.length > 0) throw new Error(`Settings (see .env.example):\n${errors.join('\n')}`);
  return values;
}
