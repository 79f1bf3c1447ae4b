import { EmptyView, ErrorCodeTypes, Text, View } from '@qv/design-system';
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
