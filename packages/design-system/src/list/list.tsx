import { Children, type ComponentType, cloneElement, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme/theme';
import type { ListItemProps } from './list-item';
import { Count, ICON_SIZE, type MarkerProps } from './markers';

export interface ListProps {
  children?: ReactNode;
  /** Numbers in place of the entries' own icons. */
  ordered?: boolean;
  testID?: string;
}

export function List({ children, ordered, testID }: ListProps) {
  return (
    <View accessibilityRole="list" testID={testID}>
      {Children.map(children, (item, position) =>
        isValidElement<ListItemProps>(item)
          ? cloneElement(item, {
              icon: ordered ? numberMarker(position + 1) : item.props.icon,
              style: position > 0 ? [item.props.style, styles.following] : item.props.style,
            })
          : item,
      )}
    </View>
  );
}

const numberMarkers: ComponentType<MarkerProps>[] = [];

// One component per number for good, or every drawing of the list would build its numbers anew.
function numberMarker(count: number) {
  numberMarkers[count] ??= ({ color }) => <Count count={count} width={ICON_SIZE.m} color={color} />;
  return numberMarkers[count];
}

const styles = StyleSheet.create({ following: { marginTop: theme.dimension.spacing.spacingNext.xs.value } });
