/** A start function that works at its first call only, so that every package may start what it needs. */
export function once(start: () => void): () => void {
  let started = false;
  return () => {
    if (started) return;
    started = true;
    start();
  };
}
