/*
 * Draws a single button from an editor's data. Its title shows the numbers of its footnotes, its
 * spoken label holds their full words, and a press hands the target to handleLink, which ignores a
 * missing one.
 */
import { Button } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { handleLink } from '../links/handle-link';
import { LayoutContextAwareView } from '../page/layout-context';
import { type ContentModuleNode, ContentViewType } from '../service/records';
import { appendFootnotes, type ContentFootnote, convertFootnotes, useFootnotes } from './use-footnotes';

type CtaButtonItem = ContentModuleNode<{
  title?: string;
  viewtype?: string;
  linkTarget?: string;
  footnotes?: readonly ContentFootnote[];
}>;

/** The one thing that a page wants its readers to do. */
export function CtaButton({ item }: { item: CtaButtonItem }) {
  const { title, viewtype, linkTarget, footnotes } = item.data;
  // Called ahead of the early return because hooks have to run on every draw. Without a title it
  // gets no footnotes, so a button that isn't drawn adds none to the screen's list.
  const registered = useFootnotes(title ? footnotes : undefined);
  // Nobody could tell what it does.
  if (!title) return null;
  return (
    <LayoutContextAwareView styles={styles.row}>
      <Button
        kind={viewtype === ContentViewType.inverted ? 'secondary' : 'primary'}
        accessibilityLabel={convertFootnotes(title, registered)}
        onPress={() => handleLink(linkTarget)}
        style={styles.button}
      >
        {appendFootnotes(title, registered)}
      </Button>
    </LayoutContextAwareView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flex: 1 },
});
