import { Share } from 'react-native';
import { getTranslation } from '../texts/translations';

export interface ShareOptions {
  /** The text to share; a function is asked when the customer shares. */
  message: string | (() => string);
  title?: string;
  dialogTitle?: string;
  onSuccess?: (activityType?: string | null) => void;
  onDismiss?: () => void;
  onError?: () => void;
}

/** Opens the phone's share sheet. Failures end in `onError`. */
export async function share({ onSuccess, onDismiss, onError, ...content }: ShareOptions) {
  const result = await openSheet(content);
  if (result?.action === Share.sharedAction) return onSuccess?.(result.activityType);
  if (result?.action === Share.dismissedAction) return onDismiss?.();
  onError?.();
}

async function openSheet({
  message,
  title = '',
  dialogTitle,
}: Pick<ShareOptions, 'message' | 'title' | 'dialogTitle'>) {
  try {
    return await Share.share(
      { title, message: typeof message === 'function' ? message() : message },
      { dialogTitle: dialogTitle || getTranslation('ds.shareButton.dialogTitle', { title }), subject: title },
    );
  } catch {
    return undefined;
  }
}
