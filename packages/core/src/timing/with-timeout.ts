/** Settles as the work does, or fails with the caller's error when the time is up. The work goes on; its late outcome is ignored. */
export function withTimeout<Result>(
  work: Promise<Result>,
  millis: number,
  createError: () => unknown,
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const expiry = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(createError()), millis);
  });
  return Promise.race([work, expiry]).finally(() => clearTimeout(timer));
}
