/*
 * Shows the two consents in a layer and carries out the customer's decision about them. The two
 * exported layers pick the text, the wording, the tracking and the request, and ConsentLayer runs
 * them the same way for both. Success ends in a reload of the binding. A failure is shown in the
 * layer, or as a passing message when the customer has left the screen.
 */
import { ErrorMessage, rememberSession, TemporaryOverlayStyle, useIsInFront } from '@qv/core';
import { Layer, LayerContent, LayerHeader } from '@qv/design-system';
import { useState } from 'react';
import { useTenantContext } from '../binding/tenant-context';
import { requestDeleteAccountBinding, requestUpdateAccountBinding } from '../service/client';
import { PaybackError } from '../service/errors';
import type { AccountBindingDto } from '../service/records';
import { t } from '../texts/translations';
import { trackPaybackAccountUnbinding, trackPaybackConsent } from '../tracking/track';
import { ContentEWE } from './content-ewe';
import { getContentIdentifier } from './content-identifier';

interface FrameProps {
  open?: boolean;
  closeContent: () => void;
}

/**
 * Without an identifier there is no text to show, and the action stays locked.
 */
interface ConsentLayerProps extends FrameProps {
  headline: string;
  identifier?: string;
  buttonText: string;
  track: () => void;
  request: () => Promise<unknown>;
}

function ConsentLayer({ open = true, closeContent, headline, track, request, ...content }: ConsentLayerProps) {
  const { reloadAccountBinding } = useTenantContext();
  // Loading and error are set together, so a new attempt clears the former failure.
  const [action, setAction] = useState<{ loading: boolean; error?: PaybackError }>({ loading: false });
  const isInFront = useIsInFront();

  // The failure handler is the second argument of then, so it hears only of the request and not of
  // an error thrown by the reload.
  function act() {
    setAction({ loading: true });
    track();
    // Taken before the answer can arrive, since by then somebody else may have logged in.
    const stillTheirs = rememberSession();
    // A success leaves it loading: the reload takes the dashboard away, and this layer with it.
    request().then(reloadAccountBinding, failure => {
      // The layer stays open with the failure in place of the text, and closing it then reloads.
      if (isInFront.current) return setAction({ loading: false, error: new PaybackError(failure) });
      // Another customer is told nothing about this change, and their binding isn't reloaded for
      // it.
      if (!stillTheirs()) return;
      ErrorMessage.displayTemporary('PaybackScreen', t('error.notAvailableError'), TemporaryOverlayStyle.Failure);
      reloadAccountBinding();
    });
  }

  // The answer may have been lost after the change.
  const close = action.error ? reloadAccountBinding : closeContent;

  return (
    <Layer open={open} onClose={close}>
      <LayerHeader headline={headline} />
      <LayerContent fillsLayer noPadding>
        <ContentEWE
          {...content}
          {...action}
          buttonAction={act}
          cancelButtonPressed={close}
          reload={reloadAccountBinding}
        />
      </LayerContent>
    </Layer>
  );
}

interface ContentLayerProps extends FrameProps {
  accountBindingDto: AccountBindingDto;
}

/** Revoking the service agreement ends the binding as a whole. */
export function ContentLayerServiceAgreement({ accountBindingDto, ...frame }: ContentLayerProps) {
  // The version of the agreement only picks the text here; the request needs no more than the
  // owner.
  const { customerId, tenantId } = useTenantContext();
  return (
    <ConsentLayer
      {...frame}
      headline={t('app.pointView.contentEWE.headings.services')}
      identifier={getContentIdentifier('serviceAgreement', accountBindingDto.serviceAgreementVersion)}
      buttonText={t('app.pointView.contentEWE.reject')}
      track={trackPaybackAccountUnbinding}
      request={() => requestDeleteAccountBinding(customerId, tenantId)}
    />
  );
}

/** Gives the marketing consent, or takes it back. */
export function ContentLayerThirdPartyEwe({ accountBindingDto, ...frame }: ContentLayerProps) {
  const { customerId, tenantId } = useTenantContext();
  // The request gets the consent as it stands, while tracking gets what it becomes. A consent that
  // is refused now is passed on as false, and the test sees true being sent. Negating it here as
  // well would send back the old state.
  const { thirdPartyEweAgreedTo: isAgreed, thirdPartyEweVersion: version } = accountBindingDto;
  return (
    <ConsentLayer
      {...frame}
      headline={t('app.pointView.contentEWE.headings.thirdParty')}
      identifier={getContentIdentifier('thirdParty', version)}
      buttonText={t(isAgreed ? 'app.pointView.contentEWE.reject' : 'app.pointView.contentEWE.agree')}
      track={() => trackPaybackConsent(!isAgreed)}
      request={() => requestUpdateAccountBinding(customerId, tenantId, isAgreed, version)}
    />
  );
}
