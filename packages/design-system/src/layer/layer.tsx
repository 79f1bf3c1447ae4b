/*
 * Puts a sheet into a modal window and ties both to one motion. `useLayerMotion` takes `open` and
 * `onClose` and returns the animated values and `close`; `Sheet` draws with them. The back key,
 * the dimmed screen and the cross all end in that same `close`.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';
import { useLayerMotion } from './layer-motion';
import { Modal } from './modal';
import { Sheet, type SheetProps } from './sheet';

export interface LayerProps extends Pick<SheetProps, 'closeIconColor' | 'isDynamicHeight' | 'styles'> {
  /**
   * Held by the parent: the window follows this value directly, so it stays until the parent
   * answers `onClose` with false.
   */
  open: boolean;
  /** The layer has faded out: the parent sets `open` to false. */
  onClose: () => void;
  children?: ReactNode;
  avoidKeyboard?: boolean;
  /**
   * Has an effect only together with `avoidKeyboard`.
   */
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
      {avoidKeyboard ? (
        <KeyboardAvoidingView behavior={keyboardAvoidingViewBehaviour} style={fill} contentContainerStyle={fill}>
          {sheet}
        </KeyboardAvoidingView>
      ) : (
        sheet
      )}
    </Modal>
  );
}

/**
 * Given twice, because the behaviour 'position' wraps the children in a further view, which has to
 * fill the window too.
 */
const fill = { flex: 1 } as const;
