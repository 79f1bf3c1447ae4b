/*
 * Shows a layer that asks which purchase to rate and offers one row for the store survey and one
 * for the online order survey. Each row is the same small element with its own icon, text and
 * handler, and the handler passes the matching link to the survey helpers, which track and open
 * it. The layer keeps no state: the parent supplies the open flag and the close callback.
 */
import {
  AngleRightIcon,
  Heading,
  type IconProps,
  ItemSeparator,
  Layer,
  LayerContent,
  LayerHeader,
  PackageCloseIcon,
  Pressable,
  StoreIcon,
  Text,
  theme,
} from '@qv/design-system';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { SurveyLinks } from '../list/purchases';
import { t } from '../texts/translations';
import { openOrderSurvey, openStoreSurvey } from './surveys';

interface SurveyListElementProps {
  /**
   * A component type rather than a finished element, so that the row itself sets size and colour
   * and both icons look alike.
   */
  icon: ComponentType<IconProps>;
  text: string;
  testID: string;
  onPress: () => void;
}

/**
 * icon is renamed to Icon because JSX treats lower-case tags as built-in elements, not as
 * variables. The separator is part of the element, so the last row is followed by one too.
 */
const SurveyListElement = ({ icon: Icon, text, testID, onPress }: SurveyListElementProps) => (
  <>
    <Pressable accessibilityRole="link" testID={testID} onPress={onPress} style={styles.row}>
      <Icon size={52} color={theme.palette.success.hex} />
      <Heading kind="secondary" style={styles.words}>
        {text}
      </Heading>
      <AngleRightIcon size={theme.typography.fontSize.l.value} />
    </Pressable>
    <ItemSeparator />
  </>
);

/**
 * Required removes the optional marks from both links, so the handlers can pass them on without a
 * check. The caller has to render the layer only when both exist.
 */
interface SurveyLinkLayerProps extends Required<SurveyLinks> {
  open: boolean;
  onClose: () => void;
}

/**
 * Only Layer gets onClose; choosing a row opens the link and leaves the open flag to the parent.
 */
export const SurveyLinkLayer = ({ open, onClose, ebonSurveyLink, orderHistorySurveyLink }: SurveyLinkLayerProps) => (
  <Layer open={open} onClose={onClose} isDynamicHeight>
    <LayerHeader headline={t('surveyLinkScreen.heading')} />
    <LayerContent>
      <Text style={styles.question}>{t('surveyLinkScreen.text')}</Text>
      <SurveyListElement
        icon={StoreIcon}
        text={t('surveyLinkScreen.inStore')}
        testID="surveyLinkMarket"
        onPress={() => openStoreSurvey(ebonSurveyLink)}
      />
      <SurveyListElement
        icon={PackageCloseIcon}
        text={t('surveyLinkScreen.online')}
        testID="surveyLinkOnline"
        onPress={() => openOrderSurvey(orderHistorySurveyLink)}
      />
    </LayerContent>
  </Layer>
);

/**
 * Defined below the components that use it, which works because they read styles when rendering,
 * after the module has been evaluated. In a row, words takes the free width through flex: 1 and so
 * pushes the arrow to the far edge.
 */
const { s, xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  question: { padding: xs.value },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s.value,
    paddingVertical: s.value,
    paddingHorizontal: xs.value,
  },
  words: { flex: 1 },
});
