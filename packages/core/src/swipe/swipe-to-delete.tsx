import { DeleteActionButton } from './delete-action-button';
import { SwipeableItem, type SwipeableItemProps } from './swipeable-item';

const actionWidth = 120;

interface SwipeToDeleteProps<Item>
  extends Pick<SwipeableItemProps, 'children' | 'disabled' | 'onSwipeOpen' | 'onSwipeClose' | 'testID'> {
  /** An open row closes when this turns false, such as when another row has been opened. */
  deleteButtonVisible?: boolean;
  itemToDelete?: Item;
  onBeforeDelete?: () => void;
  onDelete?: (item: Item) => void;
}

/** A row that can be swiped away; the list itself takes it out. */
export function SwipeToDelete<Item>({
  deleteButtonVisible,
  itemToDelete,
  onBeforeDelete,
  onDelete,
  ...row
}: SwipeToDeleteProps<Item>) {
  const deleteCloseHandler = () => {
    onBeforeDelete?.();
    onDelete?.(itemToDelete as Item);
  };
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
