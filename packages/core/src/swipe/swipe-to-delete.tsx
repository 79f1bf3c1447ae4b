import { useRef } from 'react';
import { DeleteActionButton } from './delete-action-button';
import { SwipeableItem, type SwipeableItemProps } from './swipeable-item';

const actionWidth = 120;

interface SwipeToDeleteProps<Item>
  extends Pick<SwipeableItemProps, 'children' | 'disabled' | 'onSwipeOpen' | 'onSwipeClose' | 'testID'> {
  /** An open row closes when this turns false, such as when another row has been opened. */
  deleteButtonVisible?: boolean;
  itemToDelete?: Item;
  onBeforeDelete?: () => void;
  /** While its promise is open, further presses do nothing. */
  onDelete?: (item: Item) => unknown;
}

/** A row that can be swiped away; the list itself takes it out. */
export function SwipeToDelete<Item>({
  deleteButtonVisible,
  itemToDelete,
  onBeforeDelete,
  onDelete,
  ...row
}: SwipeToDeleteProps<Item>) {
  const isDeleting = useRef(false);
  async function deleteCloseHandler() {
    if (isDeleting.current) return;
    isDeleting.current = true;
    try {
      onBeforeDelete?.();
      await onDelete?.(itemToDelete as Item);
    } finally {
      isDeleting.current = false;
    }
  }
  return (
    <SwipeableItem
      {...row}
      isActionVisible={deleteButtonVisible}
      actionWidth={actionWidth}
      renderAction={offset => (
        <DeleteActionButton trans={offset} width={actionWidth} deleteCloseHandler={deleteCloseHandler} />
      )}
    />
  );
}
