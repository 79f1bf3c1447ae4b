/*
 * A full-height page with a picture, a headline, an optional text and an optional button. The
 * error code does nothing but choose the picture from a table; all wording comes from the caller.
 * Blocks that have no content are left out, except the headline, whose heading is always drawn.
 */
import { View as Box, ScrollView, StyleSheet, Text } from 'react-native';
import { Button } from '../button/button';
import { Heading } from '../text/heading';
import { theme } from '../theme/theme';
import { View } from '../view/view';
import { ErrorCodeTypes } from './error-codes';
import { pictures } from './pictures/by-code';

export interface EmptyViewProps {
  /**
   * Without a code the picture for a general error is shown.
   */
  errorCode?: ErrorCodeTypes;
  headline?: string;
  text?: string;
  buttonText?: string;
  /**
   * Needed for the button to appear: if this or buttonText is missing or empty, there is no
   * button, even when onPress is given.
   */
  buttona11yLabel?: string;
  onPress?: () => void;
}

/** Stands where nothing can be shown, and says why. */
export function EmptyView({
  errorCode = ErrorCodeTypes.ERROR,
  headline,
  text,
  buttonText,
  buttona11yLabel,
  onPress,
}: EmptyViewProps) {
  // Needs a capital letter, since JSX takes a lower-case tag for a built-in element, not for a
  // variable.
  const Picture = pictures[errorCode];
  return (
    <View styles={styles.page}>
      {/* Scrolls only when large type leaves too little room. */}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.blocks}>
        <Box>
          <Box style={styles.picture}>
            <Picture width={200} height={200} />
          </Box>
          <Box style={styles.headline}>
            <Heading style={styles.headlineText}>{headline}</Heading>
            {text ? <Text style={styles.text}>{text}</Text> : null}
          </Box>
        </Box>
        {buttonText && buttona11yLabel ? (
          <Button accessibilityLabel={buttona11yLabel} onPress={onPress} style={styles.button}>
            {buttonText}
          </Button>
        ) : null}
      </ScrollView>
    </View>
  );
}

const { l, m } = theme.dimension.spacing.spacingNext;
const { fontFamily, fontSize, lineHeight } = theme.typography;

/**
 * The blocks grow to at least the height of the page and spread apart, so the button sits at the
 * bottom edge while there is room. When the content is taller, the free space is gone and the page
 * scrolls.
 */
const styles = StyleSheet.create({
  page: { height: '100%' },
  blocks: { flexGrow: 1, justifyContent: 'space-between' },
  picture: { alignItems: 'center', paddingVertical: l.value },
  headline: { alignItems: 'center', justifyContent: 'center' },
  headlineText: { paddingBottom: m.value, textAlign: 'center' },
  text: {
    color: theme.palette.color3.hex,
    fontFamily: fontFamily.normal,
    fontSize: fontSize.m.value,
    lineHeight: lineHeight.l.value,
    textAlign: 'center',
  },
  button: { marginVertical: m.value },
});
