/*
 * Tells the customer why a list of coupons is empty, as a hint without a screen frame of its own.
 */
import { CouponTicketsIllustration } from '../pictures/illustrations';
import { t } from '../texts/translations';
import { Hint } from './couponing-hint-view-screen';

interface EmptyCouponsViewProps {
  /** The empty list is that of the activated coupons. */
  activationView?: boolean;
  /**
   * Wins over activationView, and is the only case with a subtitle.
   */
  customerHasNoCoupons?: boolean;
}

export function EmptyCouponsView({ activationView = false, customerHasNoCoupons = false }: EmptyCouponsViewProps) {
  // Counts only for a customer who does have coupons.
  const emptyTab = activationView ? 'no-activated-coupons' : 'no-nonactivated-coupons';
  return (
    <Hint
      image={<CouponTicketsIllustration />}
      message={t(`couponcenter.tabs.${customerHasNoCoupons ? 'no-coupons' : emptyTab}`)}
      submessage={customerHasNoCoupons ? t('couponcenter.tabs.no-coupons-subtitle') : undefined}
    />
  );
}
