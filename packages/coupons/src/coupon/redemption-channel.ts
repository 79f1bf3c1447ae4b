import { t } from '../texts/translations';
import type { RedemptionChannel } from './coupon';

/** The sentence that stands before the date; empty for a coupon that counts everywhere. */
export function getRedemptionChannelText(channel: RedemptionChannel) {
  if (channel === 'ONLINE_UND_FILIALE') return '';
  return `${t(channel === 'ONLINE' ? 'coupon.redemption-channel.online' : 'coupon.redemption-channel.qv-store')}. `;
}
