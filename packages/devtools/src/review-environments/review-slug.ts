import { Environment } from '@qv/core';
import { create } from 'zustand';
import { whenAnswered } from '../when-answered';

/** Mirrors the slug that the host keeps. */
export const useReviewSlugStore = create<{ selectedReviewSlug?: string }>(() => ({}));

const select = (slug: string | null) => useReviewSlugStore.setState({ selectedReviewSlug: slug ?? undefined });

export const refreshReviewSlug = () => whenAnswered(Environment.getReviewSlug(), select);

export const applyReviewSlug = (slug: string) => whenAnswered(Environment.setReviewSlug(slug), () => select(slug));
