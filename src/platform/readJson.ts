/** What a text holds that may come from anywhere; nothing when it can't be read. */
export function readJson(text: unknown): unknown {
  try {
    return typeof text === 'string' ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** The same for a list: what can't be read or is none has no entries. */
export function readJsonList<Entry = unknown>(text: unknown): Entry[] {
  const list = readJson(text);
  return Array.isArray(list) ? list : [];
}
