/*
 * Draws a group of teasers as a grid of cards that can be pressed. Group places the items and
 * tells each its position, which goes into the tracking of views and clicks along with the
 * teaser's data. A press follows the teaser's link. Picture and words are laid out by the shared
 * GroupChild, and the pressable around them carries one label for both.
 */
import { useSeen } from '@qv/core';
import { Heading, Pressable } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { NotedText } from '../footnotes/noted-text';
import { convertFootnotes, useFootnotes } from '../footnotes/use-footnotes';
import { handleLink } from '../links/handle-link';
import type { ContentModuleNode } from '../service/records';
import { getAccessibilityLabel } from '../teasers/accessibility-label';
import { Card } from '../teasers/card';
import type { TeaserData } from '../teasers/teaser';
import { toTeaserRecord, trackTeaser } from '../teasers/track-teaser';
import { Group, type GroupData, type GroupItemProps } from './group';
import { GroupChild } from './group-child';

function TeaserGroupChild({
  item,
  itemsPerRow,
  hideText,
  centerText,
  showNoCardLook,
  ...place
}: GroupItemProps<TeaserData>) {
  const { images, headline, subHeadline, linkTarget } = item.data;
  const footnotes = useFootnotes(item.data.footnotes);
  // What is left in place is index, parentId and parentVersion, as Group passes them. The record
  // is built when something happens, not on each draw.
  const track = (kind: 'click' | 'seen') => trackTeaser(kind, toTeaserRecord(item.data, place, 'TeaserGroup'));
  const seen = useSeen(itemsPerRow > 1 ? 0.8 : 0.5, () => track('seen'));
  const press = () => {
    track('click');
    handleLink(linkTarget);
  };
  // Reads the same with or without hideText, which only changes what is drawn.
  const label = getAccessibilityLabel(headline, subHeadline, images.data.alt, true) ?? '';
  const textAlign = centerText ? 'center' : 'left';
  const isSmall = itemsPerRow > 1;
  return (
    <View {...seen} style={styles.fill} testID="content-teaser-group-child">
      <Card isFlat={showNoCardLook} testID="group-child">
        <Pressable
          accessible
          accessibilityRole="link"
          accessibilityLabel={convertFootnotes(label, footnotes)}
          onPress={press}
          style={styles.fill}
        >
          <GroupChild pictures={images.data} {...{ itemsPerRow, hideText, showNoCardLook }}>
            {!!(headline || subHeadline) && (
              <>
                <NotedText text={subHeadline} footnotes={footnotes} size={isSmall ? 's' : 'm'} textAlign={textAlign} />
                {!!headline && (
                  <Heading kind={isSmall ? 'quaternary' : 'tertiary'} style={{ textAlign }}>
                    {headline}
                  </Heading>
                )}
              </>
            )}
          </GroupChild>
        </Pressable>
      </Card>
    </View>
  );
}

interface TeaserGroupData extends GroupData<TeaserData> {
  hideTeaserText?: boolean;
  centerTeaserText?: boolean;
}

/** Teasers in a grid. */
export function TeaserGroup({ item: { data } }: { item: ContentModuleNode<TeaserGroupData> }) {
  // The two teaser settings come after the spread and so replace hideText and centerText even
  // where they are undefined: a hideText of true without hideTeaserText still shows the words.
  return (
    <Group
      data={{ ...data, hideText: data.hideTeaserText, centerText: data.centerTeaserText }}
      itemRenderComponent={TeaserGroupChild}
    />
  );
}

/**
 * Lets a teaser grow to the height of the tallest one in its row, because a flex row stretches its
 * items by default.
 */
const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
