import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { useLayerMotion } from './layer-motion';
import { Modal } from './modal';
import { Sheet, type SheetProps } from './sheet';

export interface LayerProps extends Pick<SheetProps, 'closeIconColor' | 'isDynamicHeight' | 'styles'> {
  open: boolean;
  /** The layer has faded out: the parent sets `open` to false. */
  onClose: () => void;
  children?: ReactNode;
  avoidKeyboard?: boolean;
  keyboardAvoidingViewBehaviour?: KeyboardAvoidingViewProps['behavior'];
}

/** A sheet over the dimmed screen. Its content exists only while it is open. */
export function Layer({
  open,
  onClose,
  isDynamicHeight = false,
  avoidKeyboard = false,
  keyboardAvoidingViewBehaviour = 'padding',
  ...sheetProps
}: LayerProps) {
  const { backdrop, slide, close, reducedMotion } = useLayerMotion({ open, onClose, isDynamicHeight });
  const sheet = <Sheet {...sheetProps} {...{ backdrop, slide, close, isDynamicHeight }} />;
  return (
    <Modal transparent visible={open} animationType={reducedMotion ? 'none' : 'slide'} onRequestClose={close}>
      {/* A modal window is a window of its own, and measures its own notch and home bar. */}
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? NOTHING_COVERED}>
        {avoidKeyboard ? (
          <KeyboardAvoidingView behavior={keyboardAvoidingViewBehaviour} style={fill} contentContainerStyle={fill}>
            {sheet}
          </KeyboardAvoidingView>
        ) : (
          sheet
        )}
      </SafeAreaProvider>
    </Modal>
  );
}

const NOTHING_COVERED = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const fill = { flex: 1 } as const;
