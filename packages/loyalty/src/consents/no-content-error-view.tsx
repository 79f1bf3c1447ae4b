/*
 * Fills the place of a consent's text when there is none to read. A failed action gets the general
 * error view, with a cause derived from its code and a way to reload. Without a failure it only
 * says that the text wasn't found.
 */
import { Heading, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { PaybackErrorView } from '../errors/payback-error-view';
import { GORSE_BINDING_APP_ERROR_GROUP, getAppErrorCause, type PaybackError } from '../service/errors';
import { t } from '../texts/translations';

/** Stands in place of a consent's text: the failure of the action, or else that the text is missing. */
export function NoContentErrorView({ error, reload }: { error?: PaybackError; reload: () => void }) {
  if (error) {
    // The group is the same for each failure here, so the cause alone tells them apart.
    const cause = getAppErrorCause(error.code);
    return <PaybackErrorView errorCode={GORSE_BINDING_APP_ERROR_GROUP} errorCause={cause} reload={reload} />;
  }
  return (
    <View style={styles.middle}>
      <Heading style={styles.centred}>{t('app.pointView.contentEWE.error.heading')}</Heading>
      <Text style={styles.centred}>{t('app.pointView.contentEWE.error.subText')}</Text>
    </View>
  );
}

const { l, s } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', gap: s.value, padding: l.value },
  centred: { textAlign: 'center' },
});
