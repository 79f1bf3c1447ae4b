/*
 * Passes on what the list reports as visible, in two directions: onViewableItemsChanged sends the
 * ids and positions of all modules in view to tracking, and the provider hands each module its own
 * changes through a subject in the context.
 */
import { trackUserEvent } from '@qv/core';
import { createVisibilityChangeSubject, VisibilityChangeSubjectContext } from '@qv/integration';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';
import type { StartPageItem } from './module-wrapper';

export interface VisibleModules {
  changed: readonly ViewToken<StartPageItem>[];
  viewableItems: readonly ViewToken<StartPageItem>[];
}

export function onViewableItemsChanged({ changed, viewableItems }: VisibleModules, isLoggedIn?: boolean) {
  // Without a change there is no event; otherwise the whole view is reported, not just the
  // difference.
  if (changed.length === 0) return;
  const modules = viewableItems.map(({ item, index }) => ({ id: item.provider.id, index }));
  trackUserEvent('startpage_modules_visible', { isLoggedIn, modules });
}

/** Tells a module when it comes into view and when it leaves. */
export function VisibilityChangeContextProvider({ isVisible, children }: { isVisible: boolean; children?: ReactNode }) {
  const [subject] = useState(createVisibilityChangeSubject);
  const last = useRef(isVisible);
  useEffect(() => {
    // The ref starts with the first value, so mounting sends nothing and only a real change
    // reaches the subject.
    if (last.current === isVisible) return;
    last.current = isVisible;
    subject.next({ isVisible });
  }, [isVisible, subject]);
  return <VisibilityChangeSubjectContext.Provider value={subject}>{children}</VisibilityChangeSubjectContext.Provider>;
}
