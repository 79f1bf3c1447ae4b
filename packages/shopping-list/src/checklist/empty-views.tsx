/*
 * Holds three texts for the checklist, all in the same empty view with the same error code: for no
 * items at all, for no open ones left, and for none ticked yet.
 */
import { EmptyView, ErrorCodeTypes } from '@qv/design-system';

export const NoCheckableItems = () => (
  <EmptyView
    errorCode={ErrorCodeTypes.EMPTY_FAVORITES}
    headline="Was brauchst Du für Deinen nächsten Einkauf?"
    text="Lege Produkte auf Deine Merkliste, die Du hier beim Einkaufen abhaken kannst."
  />
);

export const UncheckedEmpty = () => (
  <EmptyView
    errorCode={ErrorCodeTypes.EMPTY_FAVORITES}
    headline="Alles erledigt"
    text="Füge weitere Produkte zu Deiner Liste hinzu, um sie hier abzuhaken."
  />
);

export const CheckedEmpty = () => (
  <EmptyView
    errorCode={ErrorCodeTypes.EMPTY_FAVORITES}
    headline="Du hast noch keine Produkte abgehakt"
    text="Klicke auf ein Produkt, um es als erledigt zu markieren."
  />
);
