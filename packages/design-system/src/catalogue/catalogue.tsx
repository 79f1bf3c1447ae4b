/*
 * Shows a scrolling page on which the example components can be searched and tried out. The text
 * in the search field is the only state of the page: each change renders it again, findComponents
 * picks the matching groups, and these are drawn in the order in which they come back. Every entry
 * sits in a collapsible of its own and is memoized, so a new search text leaves the entries that
 * stay on the page alone.
 */
import { memo, useState } from 'react';
import { View as Box, ScrollView, StyleSheet } from 'react-native';
import { SearchField } from '../search/search-field';
import { Shadow } from '../shadow/shadow';
import { Heading } from '../text/heading';
import { Text } from '../text/text';
import { useT } from '../texts/translations';
import { theme } from '../theme/theme';
import { VIEW_PADDING, View } from '../view/view';
import { type CatalogueEntry, findComponents } from './component-catalogue';
import { TestspaceCollapsible } from './testspace-collapsible';

const INTRODUCTION = {
  title: 'Katalog der UI-Komponenten',
  text: 'Hier siehst Du alle Komponenten der App auf einen Blick und kannst sie ausprobieren.',
};

/**
 * With keyboardShouldPersistTaps set to "handled", a tap on a collapsible while the keyboard is
 * open reaches it at once. Without it, the first tap would be spent on closing the keyboard.
 */
export function Catalogue() {
  const [searchText, setSearchText] = useState('');
  // Entry never reads this value. It is passed as a prop because memo compares props shallowly: a
  // changed value makes the comparison fail and the example renders again, whereas title and
  // component keep their identity from one search to the next. Dropping the prop as unused would
  // leave old texts in the examples after a change of language.
  const language = useT();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
      <View styles={styles.top}>
        <Shadow style={styles.introduction}>
          <Heading kind="secondary" style={styles.title}>
            {INTRODUCTION.title}
          </Heading>
          <Text>{INTRODUCTION.text}</Text>
        </Shadow>
      </View>
      <Box style={styles.search}>
        <SearchField placeholder="Komponenten suchen" value={searchText} onChange={setSearchText} />
      </Box>
      <View>
        {findComponents(searchText).map(({ groupName, description, components }) => (
          <Box key={groupName} style={styles.group}>
            <Box style={styles.groupHeading}>
              <Heading kind="tertiary">{groupName}</Heading>
              <Text>{description}</Text>
            </Box>
            {components.map(({ key, ...entry }) => (
              <Entry key={key} {...entry} language={language} />
            ))}
          </Box>
        ))}
      </View>
    </ScrollView>
  );
}

// Typing in the search draws no example anew; another language does.
const Entry = memo(({ title, component: Example }: Omit<CatalogueEntry, 'key'> & { language: unknown }) => (
  <TestspaceCollapsible title={title} marginBottom={spacing.s.value} contentPadding={0}>
    <Box style={styles.example}>
      <Example />
    </Box>
  </TestspaceCollapsible>
));

/**
 * Entry, further up, may use spacing because it reads it while rendering, when the module has long
 * been evaluated. The style sheet below reads these constants immediately and must therefore stay
 * after them.
 */
const {
  palette,
  radius,
  dimension: { spacing },
} = theme;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.color9.hex },
  top: { marginTop: spacing.screenVertical.value },
  introduction: { padding: spacing.boxPadding.value, borderRadius: radius.l.value, backgroundColor: '#FCD179' },
  title: { marginBottom: spacing.bottomH2.value },
  // Brings the bar, which has an inset of its own, into line with the sections.
  search: { paddingVertical: spacing.m.value, paddingHorizontal: VIEW_PADDING - spacing.spacingNext.xs.value },
  group: { paddingBottom: spacing.m.value },
  groupHeading: { paddingBottom: spacing.s.value },
  example: {
    padding: spacing.xs.value,
    borderWidth: 1,
    borderColor: palette.color4.hex,
    backgroundColor: palette.color9.hex,
  },
});
