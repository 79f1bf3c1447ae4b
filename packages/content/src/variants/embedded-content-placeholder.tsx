/*
 * Fetches one content container under the fixed name embeddedTestContent and draws it in a
 * bordered scroll view of its own.
 */
import { theme } from '@qv/design-system';
import { ScrollView, StyleSheet } from 'react-native';
import { ContentContainer } from '../page/content-container';
import { useGetContentUrl } from '../service/addresses';
import type { ContentContainerData } from '../service/records';
import { contentRequest, useFetch } from '../service/requests';

/** Shows editors in a frame how embedded content looks. */
export function DummyEmbeddedContentPlaceholder() {
  // Just the first element of the result is read, so loading and failure get no spinner or message
  // from this component.
  const [container] = useFetch<ContentContainerData>(useGetContentUrl('embeddedTestContent'), contentRequest);
  return (
    <ScrollView scrollsToTop={false} style={styles.frame} contentContainerStyle={styles.content}>
      <ContentContainer data={container} />
    </ScrollView>
  );
}

const { boxPadding, xxl } = theme.dimension.spacing;
const styles = StyleSheet.create({
  frame: { marginHorizontal: xxl.value, borderWidth: 2, borderRadius: 4, borderColor: theme.palette.border.hex },
  content: { padding: boxPadding.value },
});
