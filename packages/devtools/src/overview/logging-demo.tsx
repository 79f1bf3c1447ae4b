/*
 * Sends one log entry per level at a press, and one more error without a press, because the view
 * inside the boundary throws as soon as it is drawn. The logger and the boundary's `errorContext`
 * use the same team and cost centre, so both kinds of entry name the same owner.
 */
import { createLogger, ErrorBoundary } from '@qv/core';
import { Text } from '@qv/design-system';
import { memo } from 'react';
import { ActionButton } from '../action-button';
import { failToDraw as FailingView, writeConsoleErrors } from './failures';

const TEAM = 'brant';
const COST_CENTER = '1234567890';

/**
 * The owner is bound once here and merged into each entry: `{ test: 1 }` goes out as `{ team:
 * 'brant', 'qv-costcenter': '1234567890', test: 1 }`.
 */
export const Logger = createLogger(TEAM, COST_CENTER);

// A failed boundary logs whenever it is drawn anew: without `memo`, at every letter typed into the overview.
export const LoggingDemo = memo(() => (
  <>
    <ActionButton
      label="Send Info Log"
      testID="send-info-log"
      onPress={() => Logger.info('Info Message', 'demo', { test: 1, key: 'value' })}
    />
    <ActionButton
      label="Send Warn Log"
      testID="send-warn-log"
      onPress={() => Logger.warn('Warn Message', 'demo', { test: 1 })}
    />
    <ActionButton
      label="Send Error Log"
      testID="send-error-log"
      onPress={() => Logger.error('Error Message', 'demo', { test: 1 })}
    />
    <ErrorBoundary
      errorContext={{ scope: 'meinqvapp', team: TEAM, 'qv-costcenter': COST_CENTER }}
      fallback={<Text>Sent Error to Datadog</Text>}
    >
      <FailingView />
    </ErrorBoundary>
    <ActionButton
      label="Test Intercepting Console Error"
      accessibilityLabel="Intercept Console Error"
      testID="intercept-console-error"
      onPress={writeConsoleErrors}
    />
  </>
));
