/*
 * Supplies the contents of the two steps: an explanation with two bullets, and the reasons as
 * radio buttons. Neither step holds state; the choice comes in and goes out through the props of
 * the second.
 */
import { hasTranslation } from '@qv/core';
import { RadioButtonFieldGroup, Text } from '@qv/design-system';
import { Trans } from '../texts/trans';
import { type OrderHistoryTextKey, t, translationModuleKey } from '../texts/translations';
import { LINE_HEIGHT, UnorderedListItem } from './unordered-list-item';

/**
 * Each Trans is a child of its own and so gets its own bullet; the empty Text lends its bold style
 * to the marked part of the translation.
 */
export const OrderCancellationModalStep1 = () => (
  <>
    <Text lineHeight={LINE_HEIGHT}>{t('order.cancellation.layer.content.text1')}</Text>
    <UnorderedListItem>
      <Trans i18nKey="order.cancellation.layer.content.bullet1">
        <Text weight="bold" />
      </Trans>
      <Trans i18nKey="order.cancellation.layer.content.bullet2">
        <Text weight="bold" />
      </Trans>
    </UnorderedListItem>
    <Text lineHeight={LINE_HEIGHT}>{t('order.cancellation.layer.content.text2')}</Text>
  </>
);

// The service may learn a reason before the app does.
function getReasonLabel(code: string) {
  // CXL010 has a text and shows as "Sonstiges", while CXL042 has none and shows as it is. The key
  // is built at run time, so the cast is only right after the check.
  const key = `order.cancellation.reasons.${code}`;
  return hasTranslation(key, translationModuleKey) ? t(key as OrderHistoryTextKey) : code;
}

interface Step2Props {
  cancellationReasons: readonly string[];
  /**
   * A code from the list, or empty while nothing is chosen.
   */
  reason: string;
  setReason: (reason: string) => void;
}

export const OrderCancellationModalStep2 = ({ cancellationReasons, reason, setReason }: Step2Props) => (
  <RadioButtonFieldGroup
    label={t('order.cancellation.reasonsHeader')}
    options={cancellationReasons.map(code => ({ value: code, label: getReasonLabel(code) }))}
    selectedValue={reason}
    onChange={setReason}
  />
);
