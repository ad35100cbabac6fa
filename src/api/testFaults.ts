const faults = [undefined, null, '', {}, []];

/** The record with one fault after the other: each field, at any depth, left out or with something else in its place. */
export function* withFaults(record: object): Generator<{ fault: string; record: object }> {
  const changed = (key: string, value: unknown) =>
    Array.isArray(record) ? record.with(Number(key), value) : { ...record, [key]: value };
  for (const [key, value] of Object.entries(record)) {
    for (const other of faults)
      yield { fault: `${key}: ${JSON.stringify(other)}`, record: changed(key, other) };
    if (typeof value !== 'object' || value === null) continue;
    for (const inner of withFaults(value))
      yield { fault: `${key}.${inner.fault}`, record: changed(key, inner.record) };
  }
}
