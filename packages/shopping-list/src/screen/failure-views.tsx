/*
 * Holds the views that take the place of content that can't be shown. `NothingToShow` picks one
 * from the state of a load, while the two fallbacks put a centred line of text where a whole part
 * is missing.
 */
import { createNoConnectionHintView, isConnectionFailure } from '@qv/core';
import { EmptyView, ErrorCodeTypes, Loading, Text, View } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { usePageTranslation } from '../texts/translations';

export function ErrorComponent() {
  const { t } = usePageTranslation();
  return (
    <EmptyView
      errorCode={ErrorCodeTypes.ERROR}
      headline={t('shoppinglist.error.notAvailableError')}
      text={t('shoppinglist.error.text')}
    />
  );
}

interface NothingToShowProps {
  error: unknown;
  retry: () => void;
  isLoading: boolean;
  /** For when there really is nothing. */
  children?: ReactNode;
}

/** Says why there are no rows. */
export function NothingToShow({ error, retry, isLoading, children }: NothingToShowProps) {
  // Comes before the general error, because only this hint offers the customer a `retry`.
  if (isConnectionFailure(error)) return createNoConnectionHintView(retry);
  // An error wins over `isLoading`: while a new try runs with the old error still set, the error
  // view stays.
  if (error) return <ErrorComponent />;
  return isLoading ? <Loading /> : children;
}

const Notice = ({ text }: { text: string }) => (
  <View styles={styles.notice}>
    <Text textAlign="center">{text}</Text>
  </View>
);

export function NoProductsFallback() {
  const { t } = usePageTranslation();
  return <Notice text={t('shoppinglist.error.myProductsNotAvailableError')} />;
}

export function NoChecklistFallback() {
  const { t } = usePageTranslation();
  return <Notice text={t('shoppinglist.error.checkableListNotAvailableError')} />;
}

const styles = StyleSheet.create({ notice: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
