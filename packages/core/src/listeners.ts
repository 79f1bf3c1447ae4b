/** Whoever wants to hear of a change, told in the order in which they asked. */
export function createListeners<News = void>() {
  // Records, not the functions themselves: one function may listen twice and stop once.
  const listeners = new Set<{ hear: (news: News) => void }>();
  return {
    /** The answer ends the subscription. */
    add(hear: (news: News) => void): () => void {
      const listener = { hear };
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },

    /** A listener that fails doesn't keep the news from the others; its error is raised when all have heard. */
    tell(news: News) {
      const errors: unknown[] = [];
      for (const listener of [...listeners]) {
        // An earlier listener of this round may have ended its subscription.
        if (!listeners.has(listener)) continue;
        try {
          listener.hear(news);
        } catch (error) {
          errors.push(error);
        }
      }
      if (errors.length > 0) throw errors[0];
    },
  };
}
