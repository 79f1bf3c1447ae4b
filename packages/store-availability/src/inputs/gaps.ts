import { mayHeal } from '@qv/core';

export type OnFailure = (failure: unknown) => undefined;

/** Lets a load go on without what has failed. What it tells is then a guess, unless asking again can't help. */
export function createGaps() {
  const gaps = {
    isGuess: false,
    leaveOut(failure: unknown): undefined {
      gaps.isGuess ||= mayHeal(failure);
    },
  };
  return gaps;
}

/** For the shared cache: a guess shows, but never takes the place of a whole answer, and is asked for again. */
export const isPartial = ({ isGuess }: { isGuess?: boolean }) => Boolean(isGuess);
