/**
 * Tells which answers to a question that is asked again and again are out of date: those asked for before the
 * newest one that counted, or before the last change.
 */
export function createAnswerOrder() {
  let asked = 0;
  let settled = 0;
  return {
    /** To be called when asking; the result says, once the answer is there, whether it counts. */
    ask() {
      asked += 1;
      const own = asked;
      return () => {
        if (own < settled) return false;
        settled = own;
        return true;
      };
    },
    /** Something has changed: only answers to later questions know of it. */
    change() {
      asked += 1;
      settled = asked;
    },
  };
}
