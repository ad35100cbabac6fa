export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether a stored value may take its default's place. A null default takes null or a record. */
function fits(value: unknown, fallback: unknown): boolean {
  if (fallback === null) return value === null || isRecord(value) || typeof value === 'string';
  if (Array.isArray(fallback)) return Array.isArray(value);
  return value !== null && !Array.isArray(value) && typeof value === typeof fallback;
}

/**
 * A stored record laid over the defaults: what is missing or of the wrong type keeps its default, at any
 * depth, and keys that the defaults lack are kept.
 */
export function layOver<Value extends object>(defaults: Value, stored: unknown): Value {
  if (!isRecord(stored)) return defaults;
  const merged = { ...defaults } as Record<string, unknown>;
  for (const [key, value] of Object.entries(stored)) {
    if (!Object.hasOwn(defaults, key)) {
      if (key !== '__proto__') merged[key] = value;
      continue;
    }
    const fallback = merged[key];
    if (!fits(value, fallback)) continue;
    merged[key] = isRecord(fallback) && isRecord(value) ? layOver(fallback, value) : value;
  }
  return merged as Value;
}

/** The state with some of its values changed. */
export const change = <State extends object>(
  state: State,
  changes: readonly { key: PropertyKey; value: unknown }[],
): State => ({ ...state, ...Object.fromEntries(changes.map(({ key, value }) => [key, value])) });
