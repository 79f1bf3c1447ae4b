/*
 * Loads what an order can be complained about and shares the resulting draft with the components
 * below. Until the data is there, a loading or an error screen takes the place of the children;
 * after that `LoadedComplaint` copies it into state and serves it through the context. The steps
 * read and replace that one copy, so entries outlast a change of step and end when the provider
 * unmounts.
 */
import { HintScreenImage, HintScreenView, useLoad } from '@qv/core';
import { Loading } from '@qv/design-system';
import { createContext, type Dispatch, type ReactNode, type SetStateAction, use, useState } from 'react';
import type { OrderDetails, PaymentValues } from '../order/order';
import { t } from '../texts/translations';
import type { ComplaintOrder, ComplaintType } from './complaint-order';
import { fetchComplaintOrder } from './requests';
import { trackUsingEntireOrderComplaint, trackUsingIndividualProductsComplaint } from './tracking';

interface Complaint {
  order: ComplaintOrder;
  setOrder: Dispatch<SetStateAction<ComplaintOrder>>;
  orderPaymentMethod: PaymentValues;
  complaintType: ComplaintType;
  changeComplaintType: (type: ComplaintType) => void;
}

/**
 * The empty object is only cast to `Complaint`: outside the provider `useComplaint` yields
 * undefined fields instead of throwing.
 */
export const ComplaintContext = createContext({} as Complaint);
export const useComplaint = () => use(ComplaintContext);

/** Loads what the order can be complained about, and then holds the complaint for all steps. */
export function ComplaintContextProvider({ order, children }: { order: OrderDetails; children: ReactNode }) {
  const { data, loading, reload } = useLoad(() => fetchComplaintOrder(order.orderId), [order.orderId]);
  if (loading) return <Loading />;
  if (!data)
    return (
      <HintScreenView
        image={HintScreenImage.error}
        title={t('order.complaint.loadError.headline')}
        descriptionText={t('order.complaint.loadError.text')}
        buttonText={t('order.complaint.loadError.button')}
        onButtonClick={reload}
      />
    );
  return (
    <LoadedComplaint loaded={data} orderPaymentMethod={order.orderPayment}>
      {children}
    </LoadedComplaint>
  );
}

interface LoadedComplaintProps {
  loaded: ComplaintOrder;
  orderPaymentMethod: PaymentValues;
  children: ReactNode;
}

function LoadedComplaint({ loaded, orderPaymentMethod, children }: LoadedComplaintProps) {
  // React takes `loaded` as the start value on mount only, so a new value passed in later would
  // not overwrite the customer's entries.
  const [order, setOrder] = useState(loaded);
  const [complaintType, setComplaintType] = useState<ComplaintType>('singleProductsComplaint');

  function changeComplaintType(type: ComplaintType) {
    // Choosing the current type again is no change and must not be tracked as one.
    if (type === complaintType) return;
    if (type === 'entireOrderComplaint') trackUsingEntireOrderComplaint();
    else trackUsingIndividualProductsComplaint();
    setComplaintType(type);
  }

  return (
    <ComplaintContext value={{ order, setOrder, orderPaymentMethod, complaintType, changeComplaintType }}>
      {children}
    </ComplaintContext>
  );
}
