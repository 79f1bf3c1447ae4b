import { type ModalProps, Modal as NativeModal } from 'react-native';
import { AnnouncedAsWhole } from '../pressable/grouping';
import { IsInsideSliderContext } from '../slider/inside-slider';

/** A window of its own: what it shows is no part of the pressable or the slider from which it was opened. */
export function Modal({ children, ...modalProps }: ModalProps) {
  return (
    <NativeModal {...modalProps}>
      <AnnouncedAsWhole value={false}>
        <IsInsideSliderContext value={false}>{children}</IsInsideSliderContext>
      </AnnouncedAsWhole>
    </NativeModal>
  );
}
