/*
 * Draws captioned pictures as a row of cards. PictureSlider hands the module's data to Slider,
 * which renders each item through PictureSliderItem. There the footnotes are registered first,
 * because the spoken label and the visible caption both need the same list.
 */
import { Heading, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { NotedText } from '../footnotes/noted-text';
import { convertFootnotes, useFootnotes } from '../footnotes/use-footnotes';
import { LayoutContextAwareView } from '../page/layout-context';
import type { CaptionedPicture } from '../pictures/picture';
import { PictureView } from '../pictures/picture-view';
import type { ContentModuleNode } from '../service/records';
import { getAccessibilityLabel } from '../teasers/accessibility-label';
import { Card } from '../teasers/card';
import { Slider, type SliderData, type SliderItemProps } from './slider';

function PictureSliderItem({ item: { data } }: SliderItemProps<CaptionedPicture>) {
  const { headline, caption, alt } = data;
  const footnotes = useFootnotes(data.footnotes);
  // Words win over alt: "Sea" and "At dawn" give "Sea, At dawn", and alt speaks only when both are
  // missing. The empty text stands in when there is none of the three.
  const label = getAccessibilityLabel(headline, caption, alt) ?? '';
  // The card is one accessible element with a label of its own, so heading and caption inside it
  // are not accessible by themselves.
  return (
    <LayoutContextAwareView styles={styles.slide}>
      <Card accessible accessibilityLabel={convertFootnotes(label, footnotes)}>
        <PictureView pictures={data} />
        {!!(headline || caption) && (
          <View style={styles.words}>
            {!!headline && (
              <Heading accessible={false} kind="tertiary">
                {headline}
              </Heading>
            )}
            <NotedText accessible={false} text={caption} footnotes={footnotes} />
          </View>
        )}
      </Card>
    </LayoutContextAwareView>
  );
}

/** Pictures side by side. */
export function PictureSlider({ item }: { item: ContentModuleNode<SliderData<CaptionedPicture>> }) {
  // The index keeps pictures with equal alt apart: "Sea" in third place gets "Sea-2". A picture
  // that moves therefore gets a new key.
  return (
    <Slider
      data={item.data}
      ItemRenderComponent={PictureSliderItem}
      keyExtractor={({ data }, index) => `${data.alt}-${index}`}
    />
  );
}

const styles = StyleSheet.create({
  slide: { flexGrow: 1 },
  words: { padding: theme.dimension.spacing.s.value },
});
