/*
 * Gives the Polish wording for the purchase history, covering the empty list, errors, the login
 * hint and the survey texts, under the same keys as the German set.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * Addresses the customer informally, as in "Twoich zakupów", so keep that tone in new texts. The
 * online range is given as "tysiące", thousands, rather than a figure, so it stays valid when the
 * exact count changes.
 */
export const plPL: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Nie masz tu jeszcze żadnych zakupów',
    descriptionText:
      'Gdy zrobisz zakupy online w qv lub zeskanujesz aplikację qv przy kasie, znajdziesz je tutaj.\n\nOdkryj wszystkie swoje ulubione produkty ze sklepu qv oraz tysiące wyjątkowych artykułów online',
    buttonText: 'Zainspiruj się',
  },
  errorView: {
    title: 'Przepraszamy...',
    descriptionText: 'Podczas wczytywania strony wystąpił błąd. Spróbuj ponownie za kilka minut.',
    buttonText: 'Wróć do konta qv',
  },
  listOverview: {
    errorText:
      'Niestety nie możemy teraz wyświetlić wszystkich Twoich zakupów. Spróbuj później ponownie wczytać listę.',
  },
  hintView: {
    title: 'Zaloguj się, aby zobaczyć wszystkie swoje zakupy',
    benefits: {
      benefit1: 'Szybko kupuj ponownie ulubione produkty',
      benefit2: 'Sprawdzaj status zamówienia i przygotuj zwrot',
      benefit3: 'Przeglądaj faktury, e-paragony i otrzymane korzyści',
    },
    buttonText: 'Zaloguj się',
  },
  surveyLink: { text: 'Oceń zakupy. Wygraj bon.' },
  surveyLinkScreen: {
    heading: 'Oceń zakupy w qv',
    text: 'Które zakupy chcesz ocenić?',
    inStore: 'Zakupy w sklepie',
    online: 'Zamówienie online',
  },
};
