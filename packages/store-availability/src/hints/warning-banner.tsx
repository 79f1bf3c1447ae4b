/*
 * Shows one fixed warning text, either framed as a banner or, through Warning alone, as plain text
 * for a place that has its own frame.
 */
import { Banner, type BannerProps, Text, type TextProps } from '@qv/design-system';
import { Morvanien } from '../texts/translations';

/** Says that stocks change quickly at the moment. */
export function WarningBanner({ styles }: Pick<BannerProps, 'styles'>) {
  return (
    <Banner kind="warning" styles={styles}>
      <Warning />
    </Banner>
  );
}

/**
 * Shrinking lets a long translation wrap within a row.
 */
export function Warning({ weight = 'normal', size = 'm' }: Pick<TextProps, 'weight' | 'size'>) {
  return (
    <Text weight={weight} size={size} flexShrink={1}>
      <Morvanien i18nKey="store.availability.banner.warning" />
    </Text>
  );
}
