import { type ModalProps, Modal as NativeModal } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AnnouncedAsWhole } from '../pressable/grouping';
import { IsInsideSliderContext } from '../slider/inside-slider';
import { LargestFontScale } from '../text/room';

const NOTHING_COVERED = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * A window of its own: it measures its own notch and home bar, and what it shows is no part of the pressable, the slider
 * or the column from which it was opened.
 */
export function Modal({ children, ...modalProps }: ModalProps) {
  return (
    <NativeModal {...modalProps}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? NOTHING_COVERED}>
        <AnnouncedAsWhole value={false}>
          <IsInsideSliderContext value={false}>
            <LargestFontScale value={undefined}>{children}</LargestFontScale>
          </IsInsideSliderContext>
        </AnnouncedAsWhole>
      </SafeAreaProvider>
    </NativeModal>
  );
}
