/*
 * Gives both complaint forms the same labelled button; the form decides when it is disabled.
 */
import { Button, type ButtonProps } from '@qv/design-system';
import { t } from '../../texts/translations';

export const ContinueButton = (props: Pick<ButtonProps, 'disabled' | 'onPress'>) => (
  <Button {...props} accessibilityLabel={t('order.complaint.continue')} testID="complaint-continue-button">
    {t('order.complaint.continue')}
  </Button>
);
