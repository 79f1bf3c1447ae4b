/*
 * Checks which locale answers getTranslation after each switch. The first switch comes before any
 * look-up, when no i18next instance exists and the locale is merely remembered.
 */
import { srRS } from './sr-RS';
import { changeDesignSystemLanguage, getTranslation } from './translations';

test('controls speak the language that was told last, also before their first text, and German where they know none', () => {
  changeDesignSystemLanguage('sr-Latn-RS');
  expect(getTranslation('ds.layer.closeButton')).toBe(srRS.ds.layer.closeButton);
  changeDesignSystemLanguage('hu-HU');
  expect(getTranslation('ds.slider.paging', { position: 3 })).toMatch(/\S3/);
  changeDesignSystemLanguage('fr-FR');
  expect(getTranslation('ds.layer.closeButton')).toBe('Schließen');
});
