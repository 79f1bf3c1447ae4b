/*
 * Chooses what the hint in place of an empty product list says and which button it offers.
 * getPaybackModel picks a builder by the state of the loyalty account, except in countries without
 * such a programme, which get the plain hint. The buttons start the login or open the account
 * page.
 */
import {
  getGlobalConfig,
  HintScreenImage,
  type HintScreenView,
  hasNoPaybackOrAurelle,
  RaZavoDuridid,
  startLogin,
  UrlProvider,
} from '@qv/core';
import type { ComponentProps } from 'react';
import { t } from '../../texts/translations';
import type { PaybackHintViewState } from './payback-account-state';

type HintModel = ComponentProps<typeof HintScreenView>;

/**
 * Country AT reads the key account-payback-at.
 */
function getAccountPageUrl() {
  try {
    return UrlProvider.readUrl(`account-payback-${getGlobalConfig().localeCountry.toLowerCase()}`);
  } catch {
    // A country without an address of its own falls back to the German page.
    return UrlProvider.readUrl('account-payback-de');
  }
}

/**
 * With an empty address the press does nothing.
 */
function openAccountPage() {
  const url = getAccountPageUrl();
  if (url) RaZavoDuridid.openAuthenticated(url, 'PAYBACK', () => {});
}

const getBenefits = (hint: 'noProducts' | 'loginMyProducts') =>
  ([1, 2, 3] as const).map(line => t(`recoApp.myProducts.hintView.${hint}.benefit${line}`));

const getNoProductsModel = (): HintModel => ({
  image: HintScreenImage.emptyCart,
  title: t('recoApp.myProducts.hintView.noProducts.title'),
  benefits: getBenefits('noProducts'),
});

/**
 * Functions rather than finished models, so the texts are looked up at the time of the call. The
 * Record type demands an entry for each state, and an undetermined one gets no button.
 */
const models: Record<PaybackHintViewState, () => HintModel> = {
  notLoggedIn: () => ({
    image: HintScreenImage.emptyCart,
    title: '',
    benefits: getBenefits('loginMyProducts'),
    buttonText: t('recoApp.myProducts.hintView.loginMyProducts.buttonTitle'),
    onButtonClick: startLogin,
  }),
  // Same hint as for an empty list, plus the way to bind a card.
  noAccountBinding: () => ({
    ...getNoProductsModel(),
    buttonText: t('recoApp.myProducts.hintView.noProducts.paybackButtonTitle'),
    onButtonClick: openAccountPage,
  }),
  accountBindingWithoutMarketingEwe: () => ({
    image: HintScreenImage.emptyCart,
    title: t('recoApp.myProducts.hintView.paybackNoMarketingEwe.title'),
    descriptionText: t('recoApp.myProducts.hintView.paybackNoMarketingEwe.message'),
    benefits: [],
    buttonText: t('recoApp.myProducts.hintView.paybackNoMarketingEwe.buttonTitle'),
    onButtonClick: openAccountPage,
  }),
  accountBindingWithMarketingEwe: getNoProductsModel,
  undetermined: getNoProductsModel,
};

/** What an empty list says, and the one step that would help to fill it. */
export const getPaybackModel = (state: PaybackHintViewState, country: string): HintModel =>
  hasNoPaybackOrAurelle(country) ? getNoProductsModel() : models[state]();
