/** A route that answers with a stream stays open, and hears whatever is sent from then on. */
export function createEventStream() {
  const listeners = new Set<(text?: string) => void>();
  const tell = (text?: string) => {
    for (const listener of [...listeners]) listener(text);
  };
  return {
    send: (event: string, data: unknown = {}) => tell(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`),
    /** The service hangs up; its clients may connect again. */
    end: () => tell(),
    get connections() {
      return listeners.size;
    },
    /** The listener gets no text at the end. */
    listen(listener: (text?: string) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
export type EventStream = ReturnType<typeof createEventStream>;

export const isEventStream = (answer: unknown): answer is EventStream =>
  typeof (answer as Partial<EventStream> | undefined)?.listen === 'function';
