/*
 * Draws the inside of a grid item for picture and teaser groups: the picture first, then whatever
 * words the caller passes as children. The card and the label around it are up to the caller.
 */
import { NarrowColumn, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureView } from '../pictures/picture-view';
import type { PictureSet } from '../service/records';
import type { GroupLook } from './group';

interface GroupChildProps extends GroupLook {
  pictures: PictureSet;
  children?: ReactNode;
}

/** A picture above its words, which have more room where few items share a row. */
export function GroupChild({ pictures, itemsPerRow, hideText, showNoCardLook, children }: GroupChildProps) {
  // The same limit by which the callers pick smaller type, so both change together.
  const isSmall = itemsPerRow > 1;
  const inset = isSmall ? s : xs;
  return (
    <>
      <PictureView pictures={pictures} />
      {children && !hideText && (
        <View
          style={[
            styles.words,
            { paddingTop: (isSmall ? xs : s).value, paddingHorizontal: showNoCardLook ? 0 : inset.value },
          ]}
        >
          {isSmall ? <NarrowColumn>{children}</NarrowColumn> : children}
        </View>
      )}
    </>
  );
}

/**
 * Has to stand above the styles, which read s at once; the component reads both only when it
 * draws.
 */
const { xs, s } = theme.dimension.spacing;
const styles = StyleSheet.create({ words: { paddingBottom: s.value } });
