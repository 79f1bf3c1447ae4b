import { View, type ViewProps } from '@qv/design-system';
import { createContext, useContext } from 'react';

/** Whether texts keep the screen's side margins, so that only pictures run from edge to edge. */
export const ContentLayoutContext = createContext({ isPadded: false });

/** Holds the texts, headlines and buttons of a module. */
export function LayoutContextAwareView(view: Omit<ViewProps, 'noPadding'>) {
  const { isPadded } = useContext(ContentLayoutContext);
  return <View {...view} noPadding={!isPadded} />;
}
