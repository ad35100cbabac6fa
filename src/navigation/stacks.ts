export type Params = Record<string, unknown>;
/** A route that is open; its object stays the same until it gets new parameters. */
export type Route = { key: string; name: string; params: Params };
/** A route, and the stack inside it once that is drawn. */
export type Entry = { route: Route; inner?: Stack };
/** The front entry is the last one. */
export type Stack = readonly Entry[];
/** The routes that a stack offers, each with its initial parameters. */
export type Offer = ReadonlyMap<string, Params | undefined>;

let count = 0;

export function newEntry(offer: Offer, name: string, params?: Params): Entry {
  count += 1;
  return { route: { key: `${name}-${count}`, name, params: { ...offer.get(name), ...params } } };
}

/** The stack inside the route with this key; without a key the outermost one. */
export function stackIn(stack: Stack, key: string | undefined): Stack | undefined {
  if (key === undefined) return stack;
  for (const { route, inner } of stack) {
    const found = route.key === key ? inner : inner && stackIn(inner, key);
    if (found) return found;
  }
  return undefined;
}

export function withStackIn(stack: Stack, key: string | undefined, next: Stack): Stack {
  if (key === undefined) return next;
  return stack.map((entry) => {
    if (entry.route.key === key) return { ...entry, inner: next };
    return entry.inner ? { ...entry, inner: withStackIn(entry.inner, key, next) } : entry;
  });
}

/**
 * Opens a route, and the one inside it that `params.screen` names. An entry that the stack already holds
 * comes back to the front with the new parameters, without what lay above it.
 */
export function opened(
  stack: Stack,
  name: string,
  params: Params,
  offerIn: (key: string | undefined) => Offer | undefined,
  level?: string,
): Stack {
  const offer = offerIn(level);
  if (!offer?.has(name)) return stack;
  const place = stack.map(({ route }) => route.name).lastIndexOf(name);
  const entry = newEntry(offer, name, params);
  if (place < 0) return [...stack, entry];
  const { route, inner } = stack[place] as Entry;
  entry.route.key = route.key;
  if (inner && typeof params.screen === 'string') {
    const innerParams = (params.params as Params | undefined) ?? {};
    entry.inner = opened(inner, params.screen, innerParams, offerIn, route.key);
  } else if (inner) {
    entry.inner = inner;
  }
  return [...stack.slice(0, place), entry];
}

/** Without its front screen, the innermost one first; nothing when only one screen is left. */
export function wentBack(stack: Stack): Stack | undefined {
  const front = stack.at(-1);
  if (!front) return undefined;
  const inner = front.inner && wentBack(front.inner);
  if (inner) return [...stack.slice(0, -1), { ...front, inner }];
  return stack.length > 1 ? stack.slice(0, -1) : undefined;
}
