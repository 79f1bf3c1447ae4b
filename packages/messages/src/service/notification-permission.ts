import { Platform, type TurboModule, TurboModuleRegistry } from 'react-native';

interface AndroidPermissions extends TurboModule {
  checkPermission: (permission: string) => Promise<boolean>;
}
interface IosNotifications extends TurboModule {
  checkPermissions: (callback: (allowed: { alert: boolean }) => void) => void;
}

/** Whether the phone lets the app show notifications. React Native has no call of its own that works on both platforms. */
export async function areNotificationsAllowed(): Promise<boolean> {
  if (Platform.OS === 'ios') {
    const notifications = TurboModuleRegistry.getEnforcing<IosNotifications>('PushNotificationManager');
    return new Promise(resolve => {
      notifications.checkPermissions(({ alert }) => resolve(alert));
    });
  }
  // Before Android 13 no permission was needed.
  if (Number(Platform.Version) < 33) return true;
  return TurboModuleRegistry.getEnforcing<AndroidPermissions>('PermissionsAndroid').checkPermission(
    'android.permission.POST_NOTIFICATIONS',
  );
}
