import { create } from 'zustand';

/** The words that the customer has added to a search, in the order of choice. One list serves all grids. */
export const useRelatedTagsStore = create<{ relatedTags: readonly string[] }>(() => ({ relatedTags: [] }));

export const addRelatedTag = (tag: string) =>
  useRelatedTagsStore.setState(state =>
    state.relatedTags.includes(tag) ? state : { relatedTags: [...state.relatedTags, tag] },
  );

export const removeRelatedTag = (tag: string) =>
  useRelatedTagsStore.setState(({ relatedTags }) => ({ relatedTags: relatedTags.filter(other => other !== tag) }));

export const removeAllRelatedTags = () => useRelatedTagsStore.setState({ relatedTags: [] });

/** The form in which tags are compared. */
export const normalize = (text?: string) => text?.trim().toLowerCase();
