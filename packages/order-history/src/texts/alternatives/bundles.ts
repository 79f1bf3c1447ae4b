/**
 * Provides the wordings for showing and hiding alternatives and for finding none, one bundle per
 * language. The helper wraps three strings given in the order show, hide, error into the same
 * nested shape, so that a key such as alternatives.show fits each bundle. As all three are plain
 * strings, the compiler can't notice two of them swapped.
 */
const texts = (show: string, hide: string, error: string) => ({ alternatives: { show, hide, error } });

export const bgBG = texts('Покажи алтернативи', 'Скрий алтернативи', 'Не бяха открити алтернативи.');
export const bsBA = texts('Prikaži alternative', 'Sakrij alternative', 'Nažalost nisu pronađene alternative.');
export const csCZ = texts(
  'Zobrazit alternativy',
  'Skrýt alternativy',
  'Bohužel se nepodařilo najít žádné alternativy.',
);
/**
 * Also serves Austria, and its type is what the translator of these texts is built on.
 */
export const deDE = texts(
  'Alternativen anzeigen',
  'Alternativen ausblenden',
  'Leider konnten keine Alternativen gefunden werden.',
);
export const hrHR = texts('Prikaži alternative', 'Obriši alternative', 'Na žalost nisu pronađene alternative.');
export const huHU = texts('Alternatívák mutatása', 'Alternatívák elrejtése', 'Nem találtunk alternatívákat.');
export const itIT = texts(
  'Mostra alternative',
  'Nascondi alternative',
  'Purtroppo non è stato possibile trovare alcuna alternativa.',
);
export const plPL = texts(
  'Pokaż alternatywy',
  'Ukryj alternatywy',
  'Niestety, nie udało się znaleźć żadnych alternatyw.',
);
export const roRO = texts('Afișează alternativele', 'Ascunde alternativele', 'Nu au fost găsite alternative.');
export const skSK = texts('Ukázať alternatívy', 'Skryť alternatívy', 'Žiaľ, nepodarilo sa nájsť alternatívy.');
export const slSI = texts('Prikaži alternative', 'Izklopi alternative', 'Žal ni bilo mogoče najti alternativ.');
/**
 * One wording in Latin script for both Serbian locales, sr-RS and sr-Latn-RS.
 */
export const srRS = texts('Prikaži alternative', 'Sakrij alternative', 'Nažalost nisu pronađene alternative.');
