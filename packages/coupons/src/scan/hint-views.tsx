/*
 * Holds the views for a scan that ends without a new coupon. Each records its page status when it
 * mounts and then fills the same hint screen with picture, texts and buttons. Two outcomes share
 * one layout and differ in their texts and status; the way out is back, to the login or to the
 * coupon center.
 */
import { LauncherParams, Navigator } from '@qv/core';
import { CouponingHintViewScreen } from '../hints/couponing-hint-view-screen';
import {
  CouponTicketsIllustration,
  ShoppingCartIllustration,
  SprayBottleIllustration,
} from '../pictures/illustrations';
import { t } from '../texts/translations';
import { trackUserAction } from '../tracking/track';
import { type ScanViewProps, usePageRecord } from './page-record';

const close = () => Navigator.navigateBack();
/**
 * The title is translated at the press, not when the module loads.
 */
const openCouponCenter = () => Navigator.navigateTo('CouponCenterScreen', new LauncherParams(t('couponcenter.title')));

/**
 * The login itself is left to the caller, which passes the function that starts it.
 */
export function NotLoggedIn({ startLogin, scannerInput }: ScanViewProps & { startLogin: () => void }) {
  usePageRecord(scannerInput, 'not_logged_in');
  return (
    <CouponingHintViewScreen
      image={<ShoppingCartIllustration />}
      message={t('qrCodeScan.messages.pleaseLogIn')}
      submessage={t('qrCodeScan.subMessages.pleaseLogin')}
      primaryButtonText={t('qrCodeScan.buttons.toLogin')}
      primaryButtonAction={startLogin}
      secondaryButtonText={t('qrCodeScan.buttons.close')}
      secondaryButtonAction={close}
    />
  );
}

/**
 * The reason completes two text keys, so "journeyFailed" reads qrCodeScan.messages.journeyFailed
 * and qrCodeScan.subMessages.journeyFailed. A new reason needs both texts.
 */
function NothingGranted({ reason }: { reason: 'alreadyCreated' | 'journeyFailed' }) {
  return (
    <CouponingHintViewScreen
      image={<CouponTicketsIllustration />}
      message={t(`qrCodeScan.messages.${reason}`)}
      submessage={t(`qrCodeScan.subMessages.${reason}`)}
      primaryButtonText={t('qrCodeScan.buttons.toCouponCenter')}
      primaryButtonAction={openCouponCenter}
      secondaryButtonText={t('qrCodeScan.buttons.close')}
      secondaryButtonAction={close}
    />
  );
}

export function AlreadyCreated({ scannerInput }: ScanViewProps) {
  usePageRecord(scannerInput, 'already_created');
  return <NothingGranted reason="alreadyCreated" />;
}

export function Failed({ scannerInput }: ScanViewProps) {
  usePageRecord(scannerInput, 'failed');
  return <NothingGranted reason="journeyFailed" />;
}

/**
 * Records "failed" just as Failed does, so the page status alone doesn't tell the two apart. It
 * has no way to the coupon center, only back.
 */
export function RequestFailed({ scannerInput }: ScanViewProps) {
  usePageRecord(scannerInput, 'failed');
  // Tracked before closing, with the scanned input, so the repeated attempt can be matched to its
  // code.
  function scanAgain() {
    trackUserAction('scanAgainButtonPressed', { source: 'ScannedCouponScreen.RequestFailed', scannerInput });
    close();
  }
  return (
    <CouponingHintViewScreen
      image={<SprayBottleIllustration />}
      message={t('qrCodeScan.messages.requestFailed')}
      submessage={t('qrCodeScan.subMessages.requestFailed')}
      primaryButtonText={t('qrCodeScan.buttons.scanAgain')}
      primaryButtonAction={scanAgain}
    />
  );
}
