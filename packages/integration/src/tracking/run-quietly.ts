/** Tracking must not stop the shop, nor one receiver the next: its failures end here, late ones included. */
export function runQuietly(track: () => unknown) {
  (async () => {
    await track();
  })().catch(error => console.warn('Tracking failed', error));
}
