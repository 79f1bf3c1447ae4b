import { Button, type ButtonProps } from '@qv/design-system';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../texts/translations';

const DOUBLE_TAP_MILLIS = 500;

/** Appears where "continue" was, and takes no touch at first: a double tap would send the complaint unread. */
export function SubmitButton(props: Pick<ButtonProps, 'disabled' | 'onPress'>) {
  const [isNew, setIsNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), DOUBLE_TAP_MILLIS);
    return () => clearTimeout(timer);
  }, []);
  const label = t('order.complaint.action');
  return (
    <View style={isNew && styles.untouchable}>
      <Button {...props} accessibilityLabel={label} testID="complaint-summary-submit-button">
        {label}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
