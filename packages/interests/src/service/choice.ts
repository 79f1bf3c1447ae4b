/*
 * Reads the chosen keys from a list, toggles one key and writes keys back into a list, in copies
 * that leave the input unchanged.
 */
import type { CustomerInterest, InterestKey } from './interests';

/**
 * A list that isn't loaded yet counts as nothing selected.
 */
export const getSelectedKeys = (interests: readonly CustomerInterest[] = []) =>
  interests.filter(({ selected }) => selected).map(({ key }) => key);

export const toggleInterest = (selected: readonly InterestKey[], key: InterestKey) =>
  selected.includes(key) ? selected.filter(other => other !== key) : [...selected, key];

export const withSelection = (
  interests: readonly CustomerInterest[],
  selected: readonly InterestKey[],
): CustomerInterest[] => interests.map(interest => ({ ...interest, selected: selected.includes(interest.key) }));
