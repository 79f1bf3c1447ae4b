/*
 * Supplies the examples of components that wrap other content: banners, cards, collapsibles,
 * layers, sliders and shadows. Most of them are fixed arrangements of props without state. The
 * layer example is the exception, since each of its variants remembers whether it is open, and the
 * slider example follows the width of the window. Small helpers in front of the examples hold what
 * their variants have in common.
 */
import { useState } from 'react';
import { View as Box, StyleSheet, useWindowDimensions } from 'react-native';
import { Banner, type BannerProps } from '../../banner/banner';
import { Button } from '../../button/button';
import { Card } from '../../card/card';
import { InfoCard } from '../../card/info-card';
import { Collapsible } from '../../collapsible/collapsible';
import { QvBrandIcon } from '../../icons/brand-marks';
import { CatHeadIcon, CheckCircleIcon, InfoIcon } from '../../icons/glyphs';
import { Layer, type LayerProps } from '../../layer/layer';
import { LayerContent } from '../../layer/layer-content';
import { LayerHeader } from '../../layer/layer-header';
import { Shadow } from '../../shadow/shadow';
import { Slider, type SliderProps } from '../../slider/slider';
import { Text } from '../../text/text';
import { theme } from '../../theme/theme';
import { Separator } from '../../view/separator';
import { View } from '../../view/view';
import { Caption, noop, Separated } from './pieces';

const {
  boxPadding,
  screenVertical,
  spacingNext: { m, xs },
} = theme.dimension.spacing;

/**
 * title is both caption and React key and is not passed to Banner. The rows without a kind leave
 * that choice to the default of Banner.
 */
const BANNERS: (BannerProps & { title: string })[] = [
  { title: 'Info Banner' },
  { title: 'Warning Banner', kind: 'warning' },
  { title: 'Error Banner', kind: 'error' },
  { title: 'Success Banner', kind: 'positive' },
  { title: 'Alternative Banner', icon: CatHeadIcon },
];

export const BannerExample = () => (
  <Box style={styles.banners}>
    {BANNERS.map(({ title, ...banner }) => (
      <Banner key={title} {...banner}>
        <Caption text={title} />
        <Text>Zusätzlicher Text</Text>
      </Banner>
    ))}
  </Box>
);

const CARD_LINES = ['Card', 'Rahmen für Karten-Optik', 'Inhalt kann beliebig gestaltet werden'];
/**
 * InfoCard renders its icon without props, so these wrappers fix size and colour. They are defined
 * once at module level because a component created during rendering would be a new type each time,
 * and React would mount it afresh.
 */
const LargeInfoIcon = () => <InfoIcon width={32} height={32} color={theme.palette.color2.hex} />;
const LargeBrandIcon = () => <QvBrandIcon width={40} height={40} />;

/**
 * The two InfoCards show both forms of text: the string gives one line, the array of two strings
 * gives two. The first names no textColor and gets the default of InfoCard, color3, while the
 * second sets color2.
 */
export const CardExample = () => (
  <>
    <Card noPadding onPress={noop} backgroundColor="#ffc48a" style={styles.teaser}>
      <Box style={styles.fill}>
        <View styles={styles.slogan}>
          <Caption kind="secondary" text="Bau mit!" style={styles.sloganText} />
        </View>
        <Box style={styles.strip}>
          <Text>Wir suchen Leute, die gern gute Apps bauen.</Text>
          <Text weight="medium" color="color2">
            Komm in unser Team!
          </Text>
        </Box>
      </Box>
    </Card>
    <Card accessibilityLabel="label" onPress={noop} style={styles.card}>
      <Box style={styles.fill}>
        {CARD_LINES.map(line => (
          <Text key={line}>{line}</Text>
        ))}
      </Box>
    </Card>
    <Separator />
    <InfoCard
      heading="InfoCard"
      text="Überschrift- und Textgröße sind vorgegeben, Icon individuell setzbar"
      icon={LargeInfoIcon}
      onPress={noop}
      style={styles.card}
    />
    <InfoCard
      heading="InfoCard"
      text={['mit blauer Schrift', 'die Schrift sollte immer in ausreichendem Kontrast zum Hintergrund sein']}
      textColor="color2"
      icon={LargeBrandIcon}
      onPress={noop}
      style={styles.card}
    />
  </>
);

const CollapsibleContent = () => <Text>Inhalt des Collapsibles</Text>;
/**
 * Handed over as a function that returns the header, not as an element, which is why it is written
 * in lower case and not used as a tag.
 */
const customHeader = () => (
  <Box style={styles.customHeader}>
    <CheckCircleIcon width={24} height={24} />
    <Text weight="medium" flexShrink={1}>
      Custom Header
    </Text>
  </Box>
);

export const CollapsibleExample = () => (
  <>
    <Collapsible title="Header" isInitiallyExpanded={false}>
      <CollapsibleContent />
    </Collapsible>
    <Text style={styles.customIntroduction}>Im Ausnahmefall kann ein Custom Header gesetzt werden:</Text>
    <Collapsible renderCustomHeader={customHeader} isInitiallyExpanded={false}>
      <CollapsibleContent />
    </Collapsible>
  </>
);

const FILLER =
  'Der blaue Quast wandert am Dienstag über sieben Löffel, weil ihm der Nebel die Treppe geliehen hat. Drei Knöpfe summen dazu im Takt, ' +
  'und wer genau hinsieht, findet unter dem Teppich noch einen halben Sommer mit Griff.';

/**
 * Each variant has its own state, so opening one layer leaves the other closed. The open button
 * sets the state, and both the button inside and onClose of the layer go through close, so there
 * is a single way back. open and onClose stand after the spread, which keeps the layer tied to
 * this state whatever else is passed on.
 */
function LayerVariant({ opener, ...layer }: { opener: string } & Pick<LayerProps, 'isDynamicHeight'>) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button accessibilityLabel="open layer" onPress={() => setIsOpen(true)}>
        {opener}
      </Button>
      <Layer {...layer} open={isOpen} onClose={close}>
        <LayerHeader headline="Layer Header" />
        <LayerContent>
          {['first', 'second'].map(part => (
            <Box key={part}>
              <Caption kind="primary" text="Test" />
              <Text marginBottom="s">{FILLER}</Text>
            </Box>
          ))}
          <Button accessibilityLabel="close layer" onPress={close}>
            {AGREED}
          </Button>
        </LayerContent>
      </Layer>
    </>
  );
}
/**
 * May stand below LayerVariant because it is read during rendering, after the whole module has
 * been evaluated.
 */
const AGREED = 'Einverstanden.';

export const LayerExample = () => (
  <Separated>
    <LayerVariant opener="Click to open full height Layer" />
    <LayerVariant opener="Click to open dynamic height Layer" isDynamicHeight />
  </Separated>
);

/**
 * Places count from 0 to 7, so adding 1 gives option1 to option8. The texts are distinct.
 */
const OPTIONS = Array.from({ length: 8 }, (_, place) => `option${place + 1}`);

/**
 * What a variant passes beyond caption and box is spread last and may replace even items or
 * renderItem. box likewise follows the shared slide style and wins over it: with
 * paddingHorizontal: 0 a slide keeps the padding from styles.slide above and below but loses it at
 * the sides.
 */
const SliderVariant = ({
  caption,
  box,
  ...slider
}: { caption: string; box: object } & Partial<SliderProps<string>>) => (
  <>
    <Text marginBottom="bottomH3">{caption}</Text>
    <Slider
      items={OPTIONS}
      renderItem={option => (
        <Box style={[styles.slide, box]}>
          <Text>{option}</Text>
        </Box>
      )}
      {...slider}
    />
  </>
);

/**
 * The second variant asks for 2.3 slides per view, that is two whole ones and part of a third. The
 * paging variant asks for exactly one and is the only one that is given a width.
 */
export function SliderExample() {
  // The hook renders the example again when the window changes, for instance on rotation, so the
  // paging width follows. From the window it takes two box paddings and one screenVertical: with
  // assumed values of 400, 16 and 20 that leaves 400 - 32 - 20 = 348. If the padding around the
  // catalogue entries changes, this sum has to be checked as well.
  const { width } = useWindowDimensions();
  return (
    <Separated>
      <SliderVariant caption="Slider" box={{ backgroundColor: 'pink' }} />
      <SliderVariant
        caption="Slider showing limited number of items "
        box={{ backgroundColor: 'lightblue' }}
        slidesPerView={2.3}
        styles={{ innerContainerStyle: styles.slides }}
      />
      <SliderVariant
        caption="Slider with paging "
        box={{ backgroundColor: 'lightgreen', paddingHorizontal: 0, alignItems: 'center' }}
        pagingEnabled
        slidesPerView={1}
        width={width - 2 * boxPadding.value - screenVertical.value}
      />
    </Separated>
  );
}

/**
 * The padding of the coloured box leaves room around the inner one, so its shadow falls on a
 * visible surface.
 */
export const ShadowExample = () => (
  <Box style={styles.behindShadow}>
    <Shadow style={styles.shadow}>
      <Text>Box With Shadow</Text>
    </Shadow>
  </Box>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  banners: { gap: m.value },
  teaser: { marginTop: 20, marginBottom: m.value },
  slogan: { paddingVertical: 20 },
  sloganText: { fontSize: 40 },
  // Wider than the card, which cuts it off.
  strip: { width: '200%', padding: boxPadding.value, backgroundColor: theme.palette.color5.hex },
  card: { marginBottom: m.value },
  customHeader: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  customIntroduction: { marginTop: 30, marginBottom: 20 },
  slides: { gap: xs.value },
  slide: { padding: m.value, borderRadius: theme.radius.l.value },
  behindShadow: { padding: m.value, backgroundColor: 'lightblue' },
  shadow: { padding: m.value },
});
