import { isConnectionFailure } from '@qv/core';
import { SprayBottleIllustration } from '../pictures/illustrations';
import { getRefreshFailure } from '../store/messages';
import { t } from '../texts/translations';
import { Hint, HintButtons } from './couponing-hint-view-screen';
import { NoConnectionIllustration } from './gate-illustrations';

/** Stands in for the coupons while nobody knows whether the customer has any. */
export const CouponsNotLoadedView = ({ error, retry }: { error: unknown; retry: () => void }) => (
  <>
    {isConnectionFailure(error) ? (
      <Hint
        image={<NoConnectionIllustration />}
        message={t('couponcenter.noConnection.title')}
        submessage={t('couponcenter.noConnection.subtitle')}
      />
    ) : (
      <Hint
        image={<SprayBottleIllustration />}
        message={t('qrCodeScan.messages.requestFailed')}
        submessage={getRefreshFailure(error)}
      />
    )}
    <HintButtons primaryButtonText={t('couponcenter.noConnection.tryAgain')} primaryButtonAction={retry} />
  </>
);
