import { ErrorBoundary } from '@qv/core';
import { type Footnote, type NewFootnote, useRegisterFootnotes } from '@qv/integration';
import { useEffect, useState } from 'react';
import { errorContext } from '../page/error-context';
import { type RichTextItem, richtextToPlaintext } from '../rich-text/nodes';
import { RichText } from '../rich-text/rich-text';
import { t } from '../texts/translations';

/** A small text that qualifies another. Modules that name the same `contentId` share its number. */
export interface ContentFootnote extends Pick<RichTextItem, 'data'> {
  data: RichTextItem['data'] & { contentId: string };
}

/** Without a number where no screen collects footnotes. */
export type RegisteredFootnote = Partial<Footnote> & { plainText: string };

const none: readonly RegisteredFootnote[] = [];

const byFootnoteEnumeration = (a: RegisteredFootnote, b: RegisteredFootnote) => (a.position ?? 0) - (b.position ?? 0);

const toEntry = (footnote: ContentFootnote): NewFootnote => ({
  ID: footnote.data.contentId,
  // Drawn at the end of the screen, outside the boundary of its module.
  getComponent: () => (
    <ErrorBoundary errorContext={{ module: 'Footnotes', ...errorContext }}>
      <RichText item={footnote} textStyles={{ size: 's' }} />
    </ErrorBoundary>
  ),
});

/** Adds a module's footnotes to those of its screen. The screen numbers them in the order of its modules, right after they are first drawn. */
export function useFootnotes(footnotes?: readonly ContentFootnote[]): readonly RegisteredFootnote[] {
  const registerFootnote = useRegisterFootnotes();
  const [registered, setRegistered] = useState(none);
  useEffect(() => {
    if (!footnotes?.length) return;
    const answers = footnotes.map(footnote => ({
      ...registerFootnote(toEntry(footnote)),
      plainText: richtextToPlaintext(footnote),
    }));
    setRegistered(answers.sort(byFootnoteEnumeration));
  }, [footnotes, registerFootnote]);
  // A refresh may have put a module without footnotes in this place.
  return footnotes?.length ? registered : none;
}

/** The text that the footnotes belong to, followed by their numbers. */
export const appendFootnotes = (text: string, footnotes: readonly RegisteredFootnote[]) =>
  [text, ...footnotes.flatMap(({ enumerationSymbol }) => enumerationSymbol ?? [])].join(' ');

/** The same text for screen readers, which read the footnotes out. */
export const convertFootnotes = (text: string, footnotes: readonly RegisteredFootnote[]) =>
  footnotes.length > 0
    ? `${text} ${footnotes.map(({ plainText }) => `${t('footnotes.description')} ${plainText} `).join('')}`
    : text;
