/*
 * Frames the interests form in a titled card whose cross means "do not show again" rather than a
 * mere close. Saving and dismissing are both left to the owner, through the two callbacks.
 */
import { t } from '../texts/translations';
import { InterestsForm, type InterestsFormProps } from './interests-form';
import { TitledCard } from './titled-card';

interface FormCardProps extends InterestsFormProps {
  onDoNotShowAgainPress: () => void;
}

export function FormCard({ interests, onSubmit, onDoNotShowAgainPress }: FormCardProps) {
  const close = {
    testID: 'interests-dont-show-again',
    accessibilityLabel: t('startPage.dontShowAgain'),
    onPress: onDoNotShowAgainPress,
  };
  return (
    <TitledCard
      testID="interests-form-card"
      headline={t('startPage.interestsForm.headline')}
      headlineKind="primary"
      close={close}
    >
      <InterestsForm interests={interests} onSubmit={onSubmit} />
    </TitledCard>
  );
}
