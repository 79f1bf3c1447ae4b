// Between the host and the shared runtime: the locale comes before the first drawing, the runtime with the first text.
let language: string | undefined;
let follower: ((language: string) => void) | undefined;

export function changeLanguage(next: string) {
  language = next;
  follower?.(next);
}

/** Tells the language: at once when it is known already, and at every change. */
export function followLanguage(next: (language: string) => void) {
  follower = next;
  if (language) next(language);
}
