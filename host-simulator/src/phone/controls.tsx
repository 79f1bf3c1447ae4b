// Controls that the browser's stand-ins draw unlike a phone does.
import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, Insets, PressableProps, StyleProp, SwitchProps, ViewStyle } from 'react-native';
import { StyleSheet, View, Pressable as WebPressable } from 'react-native-web';
import { isIos } from './device';

/** Answers a touch with a tint on Android, and feels touches around it. */
export function Pressable({
  android_ripple: ripple,
  hitSlop,
  children,
  onPressIn,
  onPressOut,
  ref,
  ...rest
}: PressableProps & { ref?: Ref<View> }) {
  // Browsers allow no <button> in another, phones do: a tile holds controls. So a button is a plain element that says what it is.
  const isButton = (rest.role ?? rest.accessibilityRole) === 'button';
  const surface = useRef<View & HTMLElement>(null);
  // The component needs the element itself, so the caller's ref is given the same one by this
  // detour.
  useImperativeHandle(ref, () => surface.current as View);
  // The role is withheld from WebPressable below, which would make a <button> of it, and set on
  // the finished element before the browser paints.
  useLayoutEffect(() => {
    if (isButton) surface.current?.setAttribute('role', 'button');
  }, [isButton]);
  const [pressed, setPressed] = useState(false);
  const slop: Insets =
    typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : (hitSlop ?? {});
  // A slop of 10 becomes -10 on all four sides: the absolutely placed view then reaches 10 beyond
  // each edge, and as a child of the pressable it passes touches on. A side without a width counts
  // as 0.
  const around = Object.fromEntries(Object.entries(slop).map(([side, width]) => [side, -(width ?? 0)]));
  // Notes the press for the tint and still passes the event to the caller's own handler.
  const follow = (down: boolean, report?: PressableProps['onPressIn']) => (event: GestureResponderEvent) => {
    setPressed(down);
    report?.(event);
  };
  return (
    <WebPressable
      {...rest}
      {...(isButton && { role: undefined, accessibilityRole: undefined })}
      ref={surface}
      onPressIn={follow(true, onPressIn)}
      onPressOut={follow(false, onPressOut)}
    >
      {state => (
        <>
          {hitSlop && <View style={{ position: 'absolute', ...around }} />}
          {typeof children === 'function' ? children(state) : children}
          {ripple && !isIos && pressed && (
            <View
              style={[StyleSheet.absoluteFill, { pointerEvents: 'none', backgroundColor: ripple.color as string }]}
            />
          )}
        </>
      )}
    </WebPressable>
  );
}

/** As large as on a phone. */
export function Switch({
  value,
  onValueChange,
  disabled,
  trackColor,
  thumbColor,
  ios_backgroundColor: iosGround,
  style,
  ...rest
}: SwitchProps) {
  // When off, iOS prefers `ios_backgroundColor` to the track's colour; Android ignores it.
  const track = value ? trackColor?.true : (isIos && iosGround) || trackColor?.false;
  // The thumb of 27 and the padding of 2 on both sides fill the height of 31. Across, the thumb
  // starts at 2 when off and at 51 - 2 - 27 = 22 when on.
  const shape: StyleProp<ViewStyle> = {
    width: 51,
    height: 31,
    borderRadius: 16,
    padding: 2,
    backgroundColor: track ?? '#ccc',
    alignItems: value ? 'flex-end' : 'flex-start',
  };
  // Holds no state: a press only reports the opposite value, and the thumb moves once the parent
  // passes that value back.
  return (
    <WebPressable
      {...rest}
      disabled={disabled}
      accessibilityRole="switch"
      aria-checked={Boolean(value)}
      onPress={() => onValueChange?.(!value)}
      style={[shape, style]}
    >
      <View
        style={{
          width: 27,
          height: 27,
          borderRadius: 14,
          backgroundColor: thumbColor ?? '#fff',
          boxShadow: '0 1px 3px #0003',
        }}
      />
    </WebPressable>
  );
}
