import { type ModalProps, Modal as NativeModal } from 'react-native';
import { AnnouncedAsWhole } from '../pressable/grouping';
import { IsInsideSliderContext } from '../slider/inside-slider';
import { LargestFontScale } from '../text/room';

/** A window of its own: what it shows is no part of the pressable, the slider or the column from which it was opened. */
export function Modal({ children, ...modalProps }: ModalProps) {
  return (
    <NativeModal {...modalProps}>
      <AnnouncedAsWhole value={false}>
        <IsInsideSliderContext value={false}>
          <LargestFontScale value={undefined}>{children}</LargestFontScale>
        </IsInsideSliderContext>
      </AnnouncedAsWhole>
    </NativeModal>
  );
}
