/*
 * Shows visitors who are not logged in what an account offers, with a button that starts the
 * login. The advantages are translated once per render and used both for the visible list and for
 * a single spoken label. Pressing the button records the action and then hands over to the login
 * of the core package.
 */
import { EventTracker, startLogin } from '@qv/core';
import { Button, Heading, List, ListItem, Shadow, theme, UserIcon, VIEW_PADDING } from '@qv/design-system';
import type { ComposingModuleProps } from '@qv/integration';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { t } from '../texts/translations';
import { CartPictogram, CouponsPictogram, FavouritePictogram } from './pictograms';

function logIn() {
  // Tracked before the login starts, so the press is recorded whatever becomes of the login.
  EventTracker.trackUserActionWith({ type: 'welcomeModule.login', keyword: 'press' });
  startLogin();
}

/**
 * The box is 113 high, like the view box, so heights keep their scale while preserveAspectRatio
 * none stretches the width. The curve starts at 88 with its control point 50 lower, which puts its
 * deepest point at 88 + 25 = 113, exactly the lower edge.
 */
const Backdrop = () => (
  <View style={styles.backdrop}>
    <Svg width="100%" height="100%" viewBox="0 0 100 113" preserveAspectRatio="none">
      <Path d="M0 0h100v88q-50 50-100 0z" fill="#C5E1E4" />
    </Svg>
  </View>
);

/** What an account is good for, for everybody who isn't logged in. */
export function WelcomeModule({ customerContext }: Pick<ComposingModuleProps, 'customerContext'>) {
  // An absent customerContext counts as not logged in, so the module is shown then.
  if (customerContext?.isLoggedIn) return null;
  // The order matches the pictograms, and index 0 gets its own icon colour below. Joined with full
  // stops, the texts form the label of one accessible element, while its descendants are hidden so
  // that nothing is read twice.
  const advantages = [
    t('startpage.welcomeModule.advantages.shopping.text'),
    t('startpage.welcomeModule.advantages.coupons.text'),
    t('startpage.welcomeModule.advantages.bookmark.text'),
  ];
  const logInText = t('startpage.welcomeModule.welcome.loginButtonText');
  return (
    <View style={styles.module}>
      <Heading style={styles.heading}>{t('startpage.welcomeModule.welcome.headline')}</Heading>
      <Shadow style={styles.card}>
        <Backdrop />
        <View accessible accessibilityRole="text" accessibilityLabel={advantages.join('. ')}>
          <View importantForAccessibility="no-hide-descendants">
            <View style={styles.pictograms}>
              <View style={styles.pictogram}>
                <CartPictogram />
              </View>
              <View style={styles.pictogram}>
                <CouponsPictogram />
              </View>
              <View style={styles.pictogram}>
                <FavouritePictogram />
              </View>
            </View>
            <List>
              {advantages.map((advantage, index) => (
                <ListItem key={advantage} textColor="color2" iconColor={index === 0 ? 'color2' : undefined}>
                  {advantage}
                </ListItem>
              ))}
            </List>
          </View>
        </View>
        <Button
          icon={UserIcon}
          accessibilityLabel={logInText}
          throttleDuration={1000}
          onPress={logIn}
          style={styles.button}
        >
          {logInText}
        </Button>
      </Shadow>
    </View>
  );
}

/**
 * The components above use styles only while rendering, after this module has been evaluated, so
 * defining them down here is fine.
 */
const {
  radius,
  dimension: {
    spacing: { bottomH1, spacingNext },
  },
} = theme;
const styles = StyleSheet.create({
  module: { paddingHorizontal: VIEW_PADDING },
  heading: { marginBottom: bottomH1.value },
  card: { padding: spacingNext.m.value, borderRadius: radius.s.value, backgroundColor: '#DDF0F2' },
  backdrop: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 113,
    overflow: 'hidden',
    borderTopLeftRadius: radius.s.value,
    borderTopRightRadius: radius.s.value,
  },
  pictograms: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacingNext.m.value,
    marginBottom: spacingNext.xs.value,
  },
  // Three in a row also fit on the narrowest phone.
  pictogram: { flexShrink: 1, width: 85, aspectRatio: 1 },
  button: { marginTop: spacingNext.m.value },
});
