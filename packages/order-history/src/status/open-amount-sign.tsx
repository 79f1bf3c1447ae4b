/*
 * Shows a red exclamation mark as large as the text size `l`, with the banner's title for screen
 * readers.
 */
import { ExclamationCircleIcon, theme } from '@qv/design-system';
import { t } from '../texts/translations';

export const OpenAmountSign = ({ testID }: { testID?: string }) => (
  <ExclamationCircleIcon
    size={theme.typography.fontSize.l.value}
    color={theme.palette.error.hex}
    accessibilityLabel={t('order.openAmount.banner.title')}
    testID={testID}
  />
);
