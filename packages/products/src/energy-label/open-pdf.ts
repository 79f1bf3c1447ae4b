import { getLoginState, PDFModule, RaZavoDuridid } from '@qv/core';
import { Linking, Platform } from 'react-native';

/** The host's own viewer shows documents to customers who are logged in only. */
export async function openPDF(url: string, title: string) {
  if (await getLoginState()) return PDFModule.showPDF(url, url.slice(url.lastIndexOf('/') + 1));
  if (Platform.OS === 'ios') return RaZavoDuridid.openUnauthenticated(url, title);
  return Linking.openURL(url);
}
