/*
 * Shows a consent's text with the buttons to decide or cancel, and keeps the decision locked as
 * long as the text can't be read. The list loads and draws the text and reports trouble in two
 * ways: by drawing its fallback, which tells when it comes and goes, or through a callback. A
 * failed action replaces both the text and the buttons.
 */
import { Button, theme } from '@qv/design-system';
import { ContentListRenderer } from '@qv/integration';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PaybackError } from '../service/errors';
import { t } from '../texts/translations';
import { NoContentErrorView } from './no-content-error-view';

interface ContentEWEProps {
  /**
   * Absent when the binding has no version of this consent; then no text is asked for.
   */
  identifier?: string;
  /** The action has failed, or runs. */
  error?: PaybackError;
  loading: boolean;
  buttonText: string;
  buttonAction: () => void;
  cancelButtonPressed: () => void;
  reload: () => void;
}

/** Tells as long as it stands in the place of the text, which may still come. */
function MissingText({ reload, onChange }: { reload: () => void; onChange: (isMissing: boolean) => void }) {
  // The cleanup unlocks the button: when the text arrives after all, the list drops its fallback
  // and this view unmounts. It needs a stable onChange, or each render would report false and then
  // true.
  useEffect(() => {
    onChange(true);
    return () => onChange(false);
  }, [onChange]);
  return <NoContentErrorView reload={reload} />;
}

/** A consent's text above its buttons. Nobody decides about a text that can't be shown. */
export function ContentEWE({
  identifier,
  error,
  loading,
  buttonText,
  buttonAction,
  cancelButtonPressed,
  reload,
}: ContentEWEProps) {
  // This one follows the fallback and can turn back to false. The next only ever turns true, so an
  // unreadable text stays locked until the layer is built anew.
  const [isMissing, setIsMissing] = useState(false);
  const [isUnreadable, setIsUnreadable] = useState(false);
  // Keeps its identity between renders, as the list is handed it each time.
  const missingPart = useCallback(() => setIsUnreadable(true), []);
  // A new list would be loaded anew.
  const moduleList = useMemo(() => [{ type: 'ContentContainer', query: { identifier } }], [identifier]);
  const hasNoText = isUnreadable || !identifier;
  const cancelText = t('app.pointView.contentEWE.cancel');

  // Missing text leaves cancelling open, while a running action locks both buttons.
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        {hasNoText || error ? (
          <NoContentErrorView error={error} reload={reload} />
        ) : (
          <ContentListRenderer
            showLoading={loading}
            moduleList={moduleList}
            fallback={<MissingText reload={reload} onChange={setIsMissing} />}
            missingPart={missingPart}
            contentContainerStyle={styles.text}
          />
        )}
      </View>
      {!error && (
        <View style={styles.buttons}>
          <Button accessibilityLabel={buttonText} disabled={isMissing || hasNoText || loading} onPress={buttonAction}>
            {buttonText}
          </Button>
          <Button kind="secondary" accessibilityLabel={cancelText} disabled={loading} onPress={cancelButtonPressed}>
            {cancelText}
          </Button>
        </View>
      )}
    </View>
  );
}

const { s, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  text: { padding: s.value },
  buttons: { gap: xs.value, padding: s.value },
});
