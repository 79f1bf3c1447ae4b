/*
 * Lays out the items of a group in rows of a fixed number and leaves the drawing of each to the
 * component that the caller passes in. Items get widths in points, worked out from the measured
 * view or, before that, from the window. Rows come about by wrapping: narrow spacers stand between
 * neighbours, and a spacer of full width follows each row but the last.
 */
import { VIEW_PADDING } from '@qv/design-system';
import { type ComponentType, Fragment, useContext } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ContentLayoutContext, LayoutContextAwareView } from '../page/layout-context';
import { ModuleHeading } from '../page/module-heading';
import { type ContentModuleNode, ContentViewType } from '../service/records';
import { useComponentSize } from '../teasers/component-size';
import type { Place } from '../teasers/track-teaser';
import { calculateItemWidth, getGap, shouldRenderSpacerHorizontal, shouldRenderSpacerVertical } from './grid-layout';

export interface GroupData<Item> {
  headline?: string;
  items: readonly ContentModuleNode<Item & object>[];
  /**
   * Has to be 1 or more, because calculateItemWidth divides by it.
   */
  mobileViewportItemsPerRow: number;
  hideText?: boolean;
  centerText?: boolean;
  viewtype?: string;
  showNoCardLook?: boolean;
  /**
   * Reaches each item as parentId, next to contentVersion as parentVersion, so that an item can
   * tell which group it stands in.
   */
  contentId?: string;
  contentVersion?: number;
}

/** How the items of a group look. */
export interface GroupLook {
  itemsPerRow: number;
  hideText?: boolean;
  centerText?: boolean;
  showNoCardLook?: boolean;
}
export interface GroupItemProps<Item> extends GroupLook, Place {
  item: ContentModuleNode<Item & object>;
}

interface GroupProps<Item> {
  data: GroupData<Item>;
  itemRenderComponent: ComponentType<GroupItemProps<Item>>;
}

/** A grid with a fixed number of items in each row. */
export function Group<Item>({ data, itemRenderComponent: GroupItem }: GroupProps<Item>) {
  const {
    headline,
    items,
    mobileViewportItemsPerRow: itemsPerRow,
    hideText,
    centerText,
    showNoCardLook,
    contentId,
    contentVersion,
  } = data;
  const [size, onLayout] = useComponentSize();
  const { isPadded } = useContext(ContentLayoutContext);
  const window = useWindowDimensions();
  // Until the view has been measured the window has to do, less both side margins where the layout
  // is padded. A window of 360 with a VIEW_PADDING of 16 would give 328.
  const width = size?.width ?? window.width - (isPadded ? 2 * VIEW_PADDING : 0);
  const gap = getGap(itemsPerRow);
  const isCentered = data.viewtype === ContentViewType.center;
  return (
    <View>
      <ModuleHeading text={headline} style={isCentered && styles.centeredHeading} />
      <LayoutContextAwareView>
        <View
          onLayout={onLayout}
          style={[styles.grid, isCentered && styles.centeredGrid]}
          testID="content-group-item-container"
        >
          {items.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a group never changes its order
            <Fragment key={index}>
              <View style={{ width: calculateItemWidth(width, itemsPerRow) }}>
                <GroupItem
                  {...{ item, index, itemsPerRow, hideText, centerText, showNoCardLook }}
                  parentId={contentId}
                  parentVersion={contentVersion}
                />
              </View>
              {shouldRenderSpacerHorizontal(index, itemsPerRow, items.length) && (
                <View style={{ width: gap }} testID="content-group-spacer-horizontal" />
              )}
              {shouldRenderSpacerVertical(index, itemsPerRow, items.length) && (
                <View style={{ width: '100%', height: gap }} testID="content-group-spacer-vertical" />
              )}
            </Fragment>
          ))}
        </View>
      </LayoutContextAwareView>
    </View>
  );
}

/**
 * centeredGrid matters for a row with empty places, such as the fifth item in rows of two; full
 * rows leave next to nothing to share out.
 */
const styles = StyleSheet.create({
  centeredHeading: { textAlign: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  centeredGrid: { justifyContent: 'center' },
});
