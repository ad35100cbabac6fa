const masked = '***';
const secretName =
  /password|token|secret|auth_code|approval_code|^authorization$|^(set-)?cookies?$|^jwt$|^new_value$|^apple_(login|signup)_json$|^pusher_channel$/i;

export const isSecretName = (name: string): boolean => secretName.test(name);

/** A query or form text with the values of secret names masked; the rest stays as it was written. */
const maskPairs = (text: string) =>
  text.replace(/([^?&=#\s]+)=([^&#\s"']*)/g, (pair, name: string, value: string) => {
    let plainName = name;
    try {
      plainName = decodeURIComponent(name);
    } catch {
      // A name that can't be decoded is looked at as it is.
    }
    return value !== '' && isSecretName(plainName) ? `${name}=${masked}` : pair;
  });

function maskText(text: string, seen: Set<object>): string {
  if (/^\s*[[{]/.test(text)) {
    try {
      return JSON.stringify(mask(JSON.parse(text), seen));
    } catch {
      // Not JSON after all.
    }
  }
  return text.includes('=') ? maskPairs(text) : text;
}

function mask(value: unknown, seen: Set<object>): unknown {
  if (typeof value === 'string') return maskText(value, seen);
  if (typeof value !== 'object' || value === null) return value;
  if (seen.has(value)) return '[repeated]';
  if (typeof FormData !== 'undefined' && value instanceof FormData) return '[form]';
  if (value instanceof Date) return value;
  seen.add(value);
  if (Array.isArray(value)) return value.map((item) => mask(item, seen));
  const named = value instanceof Error ? { name: value.name, message: value.message } : {};
  return Object.fromEntries(
    Object.entries({ ...named, ...value })
      .filter(([, field]) => typeof field !== 'function')
      .map(([name, field]) => [
        name,
        isSecretName(name) && field !== '' && field != null ? masked : mask(field, seen),
      ]),
  );
}

/**
 * A copy without passwords, tokens and other secrets, at any depth and inside JSON and query texts.
 * Crash reports, breadcrumbs, metrics and logs get nothing that hasn't gone through it.
 */
export const maskSecrets = <Value>(value: Value): Value => mask(value, new Set()) as Value;
