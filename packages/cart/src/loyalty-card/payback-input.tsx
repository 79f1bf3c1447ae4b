/*
 * Lets the customer type a loyalty card number and send it to the cart. The number lives in local
 * state until it is submitted; the service's refusal comes back through the errors of the cart and
 * marks the field as invalid. Typing or focusing clears that mark again, without touching the
 * errors in the store.
 */
import { getGlobalConfig } from '@qv/core';
import {
  ArrowRightIcon,
  Button,
  CrossIcon,
  FieldError,
  InputWithIcon,
  Pressable,
  Text,
  theme,
} from '@qv/design-system';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { isInvalidCardError } from '../hints/hints';
import { useCartDispatch, useCartSelector } from '../store/provider';
import { setLoyaltyCardThunk } from '../store/thunks';
import { t } from '../texts/translations';

const CARD_NUMBER_LENGTH = 10;

const SendIcon = ({ color }: { color: string }) => <ArrowRightIcon width={19} height={19} color={color} />;

export function PaybackInput({ isLoading = false }: { isLoading?: boolean }) {
  const dispatch = useCartDispatch();
  const errors = useCartSelector(({ cart }) => cart.errors);
  const [number, setNumber] = useState('');
  // Decides, along with a number that isn't empty, whether the icon for clearing is shown; leaving
  // the field hides it.
  const [isTouched, setIsTouched] = useState(false);
  const [isInvalid, setIsInvalid] = useState(false);
  const isComplete = number.length === CARD_NUMBER_LENGTH;

  // Runs when the errors change, not on each render. So a mark that typing has cleared stays away
  // until the cart brings a new list of errors.
  useEffect(() => {
    if (errors?.some(isInvalidCardError)) setIsInvalid(true);
  }, [errors]);

  const change = (text: string) => {
    // Text with anything but digits is refused as a whole, and the former number stays: 12a after
    // 12 leaves 12. The empty text passes, which the icon for clearing relies on.
    const next = /^\d*$/.test(text) ? text : number;
    setIsInvalid(false);
    setNumber(next);
    setIsTouched(next !== '');
  };
  const focus = () => {
    setIsTouched(true);
    setIsInvalid(false);
  };
  const submit = () => {
    Keyboard.dismiss();
    // The length is checked here too, because the keyboard's send key calls submit without regard
    // to the disabled button. Nine digits only close the keyboard.
    if (isComplete) void dispatch(setLoyaltyCardThunk(number));
  };

  return (
    <View>
      <View style={styles.row}>
        {getGlobalConfig().localeCountry !== 'DE' && <Text>{t('cart.payback.prefixNumber')}</Text>}
        <View style={styles.field}>
          <InputWithIcon
            testID="Payback-Input"
            placeholder={t('cart.payback.inputPlaceholderTextShort')}
            accessibilityLabel={t('cart.payback.inputPlaceholderTextShort')}
            keyboardType="numeric"
            returnKeyType="send"
            clearButtonMode="never"
            maxLength={CARD_NUMBER_LENGTH}
            value={number}
            disabled={isLoading}
            invalid={isInvalid}
            onChangeText={change}
            onFocus={focus}
            onBlur={() => setIsTouched(false)}
            onSubmitEditing={submit}
            iconButtonTitle={t('cart.payback.remove')}
            Icon={
              number !== '' &&
              isTouched && (
                <Pressable accessibilityRole="button" hitSlop={11} onPress={() => change('')}>
                  <CrossIcon width={18} height={18} />
                </Pressable>
              )
            }
          />
        </View>
        <Button
          kind="secondary"
          icon={SendIcon}
          accessibilityLabel={t('cart.payback.enter')}
          disabled={isLoading || !isComplete}
          onPress={submit}
        />
      </View>
      {isInvalid && <FieldError>{t('cart.payback.customerid.wrong')}</FieldError>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.dimension.spacing.spacingNext.xs.value },
  field: { flex: 1 },
});
