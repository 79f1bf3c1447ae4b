import { Slider as SlideRow, theme, VIEW_PADDING } from '@qv/design-system';
import { type ComponentType, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentLayoutContext } from '../page/layout-context';
import { ModuleHeading } from '../page/module-heading';
import type { ContentModuleNode } from '../service/records';
import type { Place } from '../teasers/track-teaser';

export interface SliderData<Item> {
  headline?: string;
  items?: readonly ContentModuleNode<Item & object>[];
  contentId?: string;
  contentVersion?: number;
}
export interface SliderItemProps<Item> extends Place {
  item: ContentModuleNode<Item & object>;
}

interface SliderProps<Item> {
  data: SliderData<Item>;
  ItemRenderComponent: ComponentType<SliderItemProps<Item>>;
  keyExtractor: (item: ContentModuleNode<Item & object>, index: number) => string;
  onScroll?: () => void;
}

/** The share of the row that is left for a glimpse of the next item. */
const PARTIAL_WIDTH = 0.1;

const unpadded = { isPadded: false };

/** What a slide remembers, such as that its video plays, stays with its content when a refresh moves or replaces it. */
export const byContentId = ({ data }: { data?: { contentId?: string } }, index: number) =>
  data?.contentId ?? `place-${index}`;

/** Editors may place the same content twice. */
const toDistinct = (key: string, index: number, keys: readonly string[]) =>
  keys.indexOf(key) === index ? key : `${key}-${index}`;

/** Items side by side. A single one takes the whole width. */
export function Slider<Item>({ data, ItemRenderComponent, keyExtractor, onScroll }: SliderProps<Item>) {
  const { headline, items = [], contentId, contentVersion } = data;
  const { isPadded } = useContext(ContentLayoutContext);
  const keys = items.map(keyExtractor).map(toDistinct);
  const drawItem = (item: ContentModuleNode<Item & object>, index: number) => (
    <ItemRenderComponent key={keys[index]} {...{ item, index }} parentId={contentId} parentVersion={contentVersion} />
  );
  return (
    <View testID="content-slider-item-container">
      <ModuleHeading text={headline} />
      {items.length === 1 && items.map(drawItem)}
      {items.length > 1 && (
        <ContentLayoutContext.Provider value={unpadded}>
          <View style={styles.row}>
            <SlideRow
              items={items}
              keyExtractor={(_, index) => String(keys[index])}
              renderItem={drawItem}
              slidesPerView={1 + PARTIAL_WIDTH}
              onScroll={onScroll}
              accessibilityLabel={headline}
              styles={{ innerContainerStyle: [styles.slides, isPadded && styles.padded] }}
            />
          </View>
        </ContentLayoutContext.Provider>
      )}
    </View>
  );
}

// The row cuts off what is outside, and its cards cast shadows.
const shadow = theme.dimension.spacing.xxs.value;
const styles = StyleSheet.create({
  row: { marginVertical: -shadow },
  slides: { gap: theme.dimension.spacing.xs.value, paddingVertical: shadow },
  padded: { paddingHorizontal: VIEW_PADDING },
});
