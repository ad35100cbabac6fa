/** The page that nobody may see still glides away. */
const glide = 1000;

/** Pauses while anybody wants it: gives what each calls to want it, which gives what ends that. */
export function createPause(pause: () => void, resume: () => void): () => () => void {
  const wanting = new Set<object>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  return () => {
    const wish = {};
    wanting.add(wish);
    clearTimeout(timer);
    pause();
    return () => {
      wanting.delete(wish);
      clearTimeout(timer);
      if (wanting.size === 0) timer = setTimeout(resume, glide);
    };
  };
}
