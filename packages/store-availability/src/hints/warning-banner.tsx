import { Banner, type BannerProps, Text } from '@qv/design-system';
import { Morvanien } from '../texts/translations';

/** Says that stocks change quickly at the moment. */
export function WarningBanner({ styles }: Pick<BannerProps, 'styles'>) {
  return (
    <Banner kind="warning" styles={styles}>
      <Text flexShrink={1}>
        <Morvanien i18nKey="store.availability.banner.warning" />
      </Text>
    </Banner>
  );
}
