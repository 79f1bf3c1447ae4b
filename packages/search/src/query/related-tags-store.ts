import { create } from 'zustand';

type Tags = readonly string[];

const NONE: Tags = [];

/** The words that the customer has added to the search of each grid, in the order of choice, by query key. */
export const useRelatedTagsStore = create<ReadonlyMap<string, Tags>>(() => new Map());

export const getRelatedTags = (queryKey: string, all = useRelatedTagsStore.getState()) => all.get(queryKey) ?? NONE;

function setRelatedTags(queryKey: string, tags: Tags) {
  const all = new Map(useRelatedTagsStore.getState());
  if (tags.length > 0) all.set(queryKey, tags);
  else all.delete(queryKey);
  useRelatedTagsStore.setState(all, true);
}

export const removeRelatedTag = (queryKey: string, tag: string) =>
  setRelatedTags(
    queryKey,
    getRelatedTags(queryKey).filter(other => other !== tag),
  );

export const addRelatedTag = (queryKey: string, tag: string) =>
  setRelatedTags(queryKey, [...new Set([...getRelatedTags(queryKey), tag])]);

export const removeAllRelatedTags = (queryKey: string) => setRelatedTags(queryKey, NONE);

/** The form in which tags are compared. */
export const normalize = (text?: string) => text?.trim().toLowerCase();
