/*
 * Renders a heading and a list of collapsible sections, and hands the modules in each section back
 * to the general module renderer. The layout context is read from outside and then replaced for
 * everything inside, so nested modules see an unpadded layout while the accordion handles the
 * inset itself. A module whose type has no composing module is skipped.
 */
import { Collapsible, theme } from '@qv/design-system';
import { getComposingModule } from '@qv/integration';
import { Fragment, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentModule } from '../page/content-module';
import { ContentLayoutContext } from '../page/layout-context';
import { ModuleHeading } from '../page/module-heading';
import type { ContentModuleNode } from '../service/records';

interface Section {
  acTitle: string;
  /**
   * Sets the state at first display only; afterwards the Collapsible follows the user.
   */
  acOpen?: boolean;
  modules?: readonly ContentModuleNode[];
}
type AccordionItem = ContentModuleNode<{ title?: string; children?: readonly Section[] }>;

/**
 * Kept outside the component so that the context value stays the same object. A new object at each
 * render would make all consumers of the context render again.
 */
const unpadded = { isPadded: false };

/** Sections that open and close, each with modules of its own. */
export function Accordion({ item }: { item: AccordionItem }) {
  const { title, children = [] } = item.data;
  // This is the value of the surrounding layout, not the one provided below. If that layout is
  // unpadded, the section content gets its own horizontal inset.
  const { isPadded } = useContext(ContentLayoutContext);
  return (
    <View style={styles.accordion}>
      <ModuleHeading text={title} />
      <ContentLayoutContext.Provider value={unpadded}>
        <View style={styles.sections}>
          {children.map(({ acTitle, acOpen, modules = [] }, section) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page never changes its order
            <Collapsible key={section} title={acTitle} isInitiallyExpanded={acOpen}>
              <View style={[styles.content, !isPadded && styles.inset]}>
                {modules.map(
                  (node, index) =>
                    getComposingModule(node.type) && (
                      // biome-ignore lint/suspicious/noArrayIndexKey: a page never changes its order
                      <Fragment key={index}>
                        <ContentModule node={node} />
                        {index < modules.length - 1 && (
                          <View style={styles.spacer} testID="accordion-child-spacer-horizontal" />
                        )}
                      </Fragment>
                    ),
                )}
              </View>
            </Collapsible>
          ))}
        </View>
      </ContentLayoutContext.Provider>
    </View>
  );
}

const { s } = theme.dimension.spacing;
/**
 * The coloured background belongs to the sections alone, so the heading and the space above it
 * stay uncoloured.
 */
const styles = StyleSheet.create({
  accordion: { paddingTop: s.value },
  sections: { backgroundColor: theme.palette.color5.hex },
  content: { paddingTop: 1 },
  inset: { paddingHorizontal: s.value },
  spacer: { width: '100%', height: s.value },
});
