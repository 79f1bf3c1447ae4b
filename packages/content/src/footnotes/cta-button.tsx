import { StyleSheet, View } from 'react-native';
import { Button, theme } from '@qv/design-system';
import { handleLink } from '../links/handle-link';
import { type ContentModuleNode, ContentViewType } from '../service/records';
import { appendFootnotes, type ContentFootnote, convertFootnotes, useFootnotes } from './use-footnotes';

type CtaButtonItem = ContentModuleNode<{ title: string; viewtype?: string; linkTarget?: string; footnotes?: readonly ContentFootnote[] }>;

/** The one thing that a page wants its readers to do. */
export function CtaButton({ item }: { item: CtaButtonItem }) {
  const { title, viewtype, linkTarget, footnotes } = item.data;
  const registered = useFootnotes(footnotes);
  return (
    <View style={styles.row}>
      <Button
        kind={viewtype === ContentViewType.inverted ? 'secondary' : 'primary'}
        accessibilityLabel={convertFootnotes(title, registered)}
        onPress={() => handleLink(linkTarget)}
        style={styles.button}
      >
        {appendFootnotes(title, registered)}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: theme.dimension.spacing.s.value },
  button: { flex: 1 },
});
