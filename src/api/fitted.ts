import { isRecord } from '@/store/storedRecord';

/** In the example of a list's entry: what it can't be without. An entry that lacks it is left out. */
export const needs = Symbol('needs');

/** Text stands for any text: the server may know more words than the app. */
type Widened<Value> = Value extends string ? string : Value extends number ? number : boolean;
type KnownKey<Whole> = {
  [Key in keyof Whole]-?: undefined extends Whole[Key]
    ? never
    : null extends Whole[Key]
      ? never
      : Key;
}[keyof Whole];

/**
 * A record as it is when nothing is known. A list is shown by one of its entries, or left empty when they are taken
 * as they come. What may be missing isn't in it: that has a meaning, which the reader gives it.
 */
export type Example<Value> = Value extends string | number | boolean
  ? Widened<Value>
  : Value extends readonly (infer Entry)[]
    ? readonly Example<Entry>[]
    : { readonly [Key in KnownKey<Value>]: Example<Value[Key]> } & {
        readonly [needs]?: (entry: Value) => unknown;
      };

const isEntry = (example: unknown): example is { [needs]?: (entry: unknown) => unknown } =>
  isRecord(example);

/** Numbers may come as text, and the other way round; flags as 1, "1" or true. */
function plainLike(example: unknown, value: unknown): unknown {
  if (typeof value === typeof example) return value;
  if (typeof example === 'string') return typeof value === 'number' ? String(value) : undefined;
  const isNothing = value === undefined || typeof value === 'object' || String(value).trim() === '';
  const number = Number(value);
  if (isNothing || !Number.isFinite(number)) return undefined;
  return typeof example === 'boolean' ? number === 1 : number;
}

/** Long lists are read on slow phones: what is as it should be costs a look, and is never copied. */
function recordLike(example: Record<string, unknown>, record: Record<string, unknown>) {
  let whole = record;
  for (const key of Object.keys(example)) {
    const part = example[key];
    const given = record[key];
    if (typeof part !== 'object' && typeof given === typeof part) continue;
    const value = like(part, given) ?? nothingLike(part);
    if (value === given) continue;
    if (whole === record) whole = { ...record };
    whole[key] = value;
  }
  return whole;
}

function listLike(example: unknown, list: unknown[]) {
  if (example === undefined) return list;
  const isWhole = (isEntry(example) && example[needs]) || (() => true);
  const whole = list
    .map((entry) => like(example, entry))
    .filter((entry) => entry !== undefined && isWhole(entry));
  const isSame = whole.length === list.length && whole.every((entry, at) => entry === list[at]);
  return isSame ? list : whole;
}

/** Nothing for a value of another kind. */
function like(example: unknown, value: unknown): unknown {
  if (Array.isArray(example)) return Array.isArray(value) ? listLike(example[0], value) : undefined;
  if (isRecord(example)) return isRecord(value) ? recordLike(example, value) : undefined;
  return plainLike(example, value);
}

function nothingLike(example: unknown): unknown {
  if (Array.isArray(example)) return [];
  return isRecord(example) ? recordLike(example, {}) : example;
}

/**
 * What the server sent, with everything that the example has: what is missing, or of another kind, is taken from
 * there.
 */
export const fitted = <Value>(example: Example<Value>, value: unknown): Value =>
  (like(example, value) ?? nothingLike(example)) as Value;
