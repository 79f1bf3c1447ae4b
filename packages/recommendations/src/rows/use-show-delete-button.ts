import { useCallback } from 'react';
import { create } from 'zustand';
import type { Wob } from '../recommendation/recommendation';

const useOpenRow = create<{ wob?: Wob }>(() => ({}));

/** One row at a time shows its delete action, in all lists of recommendations. */
export function useShowDeleteButton(wob: Wob) {
  return {
    isDeleteButtonOpen: useOpenRow(open => open.wob === wob),
    openDeleteButton: useCallback(() => useOpenRow.setState({ wob }), [wob]),
    // A row that closes because another has opened must not close that one too.
    closeDeleteButton: useCallback(
      () => useOpenRow.setState(open => (open.wob === wob ? { wob: undefined } : open)),
      [wob],
    ),
  };
}
