import type { IncomingHttpHeaders } from 'node:http';
import * as v from 'valibot';
import { Refusal } from './refusal.ts';

/** A request from the app, whose URL has already been validated. */
export interface Call {
  method: string;
  headers: IncomingHttpHeaders;
  moduleId: string;
  /** Empty except for a pay request. */
  query: URLSearchParams;
  body: Buffer<ArrayBuffer>;
}

/** Returns the reply, which is sent as JSON, or throws a `Refusal`. */
export type Endpoint = (call: Call) => unknown;

/** The endpoints of one module type by name; shared services are named like "comments/add". */
export type Endpoints = Record<string, Endpoint>;

/** A POST endpoint whose JSON body must match `schema` exactly. */
export function posted<Body>(
  schema: v.GenericSchema<unknown, Body>,
  answer: (body: Body, moduleId: string) => unknown,
): Endpoint {
  return (call) => {
    expectPost(call, /^application\/json$/);
    return answer(read(schema, call.body.toString()), call.moduleId);
  };
}

export function expectPost({ method, headers }: Call, contentType: RegExp): void {
  if (method !== 'POST') throw new Refusal(405, `method: POST expected, got ${method}`);
  const sent = headers['content-type'] ?? '';
  if (!contentType.test(sent))
    throw new Refusal(415, `content type: "${sent}" is not expected here`);
}

/** Parses and validates JSON, including its key order: Valibot outputs keys in schema order. */
export function read<Body>(schema: v.GenericSchema<unknown, Body>, text: string): Body {
  const json = parse(text);
  const result = v.safeParse(schema, json);
  if (!result.success) throw new Refusal(400, issuesOf(schema, json).map(describe).join('; '));
  const ordered = JSON.stringify(result.output);
  if (JSON.stringify(json) !== ordered) throw new Refusal(400, `key order: expected ${ordered}`);
  return result.output;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, `body: not JSON: "${text.slice(0, 80)}"`);
  }
}

/** Of a union, returns the issues of the alternative that the request resembles most. */
function issuesOf(schema: v.GenericSchema, json: unknown): v.BaseIssue<unknown>[] {
  const alternatives = 'options' in schema ? (schema.options as v.GenericSchema[]) : [schema];
  const issues = alternatives.map((each) => v.safeParse(each, json).issues ?? []);
  return issues.toSorted((a, b) => a.length - b.length)[0] ?? [];
}

function describe(issue: v.BaseIssue<unknown>): string {
  return `${v.getDotPath(issue) ?? 'body'}: ${issue.message}`;
}
