/*
 * Stacks a picture and its words and reports when the whole has been seen. The caller supplies the
 * picture as children and the footnotes already registered.
 */
import { useSeen } from '@qv/core';
import { Heading, View as InsetView, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NotedText } from '../footnotes/noted-text';
import { appendFootnotes, type RegisteredFootnote } from '../footnotes/use-footnotes';

interface TileProps {
  headline?: string;
  subHeadline?: string;
  footnotes: readonly RegisteredFootnote[];
  /**
   * Called when more than half of the tile, picture and words together, is inside the window.
   */
  onSeen?: () => void;
  /** A picture, or what stands in its place. */
  children?: ReactNode;
}

/** The body of a teaser: a picture above its words. */
export function Tile({ headline, subHeadline, footnotes, onSeen, children }: TileProps) {
  // useSeen returns the ref and the layout handler, and both must sit on this outer view, or
  // nothing is measured. The headline takes the footnotes only when there is no subHeadline to go
  // with them.
  return (
    <View {...useSeen(0.5, onSeen)} testID="content-teaser-tile">
      {children}
      {!!(headline || subHeadline) && (
        <InsetView styles={styles.words} testID="content-teaser-tile-text-container">
          <NotedText text={subHeadline} footnotes={footnotes} />
          {!!headline && (
            <Heading kind="tertiary">{subHeadline ? headline : appendFootnotes(headline, footnotes)}</Heading>
          )}
        </InsetView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ words: { paddingVertical: theme.dimension.spacing.s.value } });
