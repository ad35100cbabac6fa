/** A phone has no keys that press what has the focus. */
export function spacePress(_role: string | undefined, _press: () => void): object {
  return {};
}
