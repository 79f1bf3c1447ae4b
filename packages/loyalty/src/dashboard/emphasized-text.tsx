import { TransComponent } from '@qv/core';
import { Text } from '@qv/design-system';
import { type t, translationModuleKey } from '../texts/translations';

/** A text whose marked words are bold. */
export const EmphasizedText = ({ i18nKey }: { i18nKey: Parameters<typeof t>[0] }) => (
  <Text>
    <TransComponent i18nKey={i18nKey} module={translationModuleKey} components={[<Text key="bold" weight="bold" />]} />
  </Text>
);
