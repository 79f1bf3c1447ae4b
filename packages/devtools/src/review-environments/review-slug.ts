/*
 * Reads and sets the host's slug, and copies it into the store only once the host has answered. If
 * the host rejects, `keepSelection` swallows the error and the last mark stays.
 */
import { Environment } from '@qv/core';
import { create } from 'zustand';

/** Mirrors the slug that the host keeps. */
export const useReviewSlugStore = create<{ selectedReviewSlug?: string }>(() => ({}));

const select = (slug: string | null) => useReviewSlugStore.setState({ selectedReviewSlug: slug ?? undefined });

const keepSelection = () => {};

/**
 * `void` makes this return nothing, so it can serve directly as an effect, which must not return a
 * promise.
 */
export const refreshReviewSlug = () => void Environment.getReviewSlug().then(select, keepSelection);

export const applyReviewSlug = (slug: string) =>
  Environment.setReviewSlug(slug).then(() => select(slug), keepSelection);
