/*
 * Draws one picture module from top to bottom: heading, picture, caption. The module's data is
 * itself the picture set, so it goes to `PictureView` whole, which throws if the set has neither
 * an original nor a big landscape crop.
 */
import { theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { NotedText } from '../footnotes/noted-text';
import { type ContentFootnote, useFootnotes } from '../footnotes/use-footnotes';
import { LayoutContextAwareView } from '../page/layout-context';
import { ModuleHeading } from '../page/module-heading';
import type { ContentModuleNode, PictureSet } from '../service/records';
import { PictureView } from './picture-view';

export interface CaptionedPicture extends PictureSet {
  headline?: string;
  caption?: string;
  footnotes?: readonly ContentFootnote[];
}

/** A picture from edge to edge, unless its original is smaller. */
export function Picture({ item: { data } }: { item: ContentModuleNode<CaptionedPicture> }) {
  const { headline, caption } = data;
  // Stands outside the caption's condition because a hook has to run on every render.
  const footnotes = useFootnotes(data.footnotes);
  return (
    <View testID="content-picture-container">
      <ModuleHeading text={headline} />
      <View style={[styles.picture, { maxWidth: data.original?.width }]}>
        <PictureView pictures={data} />
      </View>
      {!!caption && (
        <LayoutContextAwareView styles={styles.caption}>
          <NotedText text={caption} footnotes={footnotes} color="color2" textAlign="center" />
        </LayoutContextAwareView>
      )}
    </View>
  );
}

/**
 * The full width gives way to `maxWidth`: an original of 300 stays 300 wide on a screen of 390,
 * centred. Without an original there is no limit.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', alignSelf: 'center' },
  caption: { marginTop: theme.dimension.spacing.s.value },
});
