/*
 * Pairs the opening of each survey with its own tracking event, sent before the link is passed to
 * openExternally.
 */
import { RaZavoDuridid, trackUserEvent } from '@qv/core';

/**
 * Exported on its own because the banner tap is counted before it is known which survey, if any,
 * gets opened.
 */
export const trackClickSurveyLink = () => trackUserEvent('purchases_survey_link');
const trackOpenEbonSurveyLink = () => trackUserEvent('ebons_surveylink');
const trackOpenOrderhistorySurveyLink = () => trackUserEvent('orderhistory_surveylink');

export function openStoreSurvey(link: string) {
  trackOpenEbonSurveyLink();
  RaZavoDuridid.openExternally(link);
}

export function openOrderSurvey(link: string) {
  trackOpenOrderhistorySurveyLink();
  RaZavoDuridid.openExternally(link);
}
