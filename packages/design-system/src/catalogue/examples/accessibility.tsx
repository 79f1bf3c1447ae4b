/*
 * Contrasts bad and good ways of putting buttons inside containers, so that the difference can be
 * heard with a screen reader. Both examples draw the same pair of containers twice, first without
 * and then with accessibility actions, each under a box of advice. ContainerPair supplies the
 * captions and buttons, while a frame function decides whether they are wrapped in something
 * pressable or in a plain view. Every press and every action ends in an alert, which tells the
 * tester what was reached.
 */
import type { ReactNode } from 'react';
import { Alert, StyleSheet, View, type ViewProps } from 'react-native';
import { Button } from '../../button/button';
import { CheckIcon, CrossIcon } from '../../icons/glyphs';
import { Pressable } from '../../pressable/pressable';
import { Text } from '../../text/text';
import { theme } from '../../theme/theme';
import { Caption, noop } from './pieces';

/**
 * The title carries the whole message. cancelable matters on Android, where it allows the alert to
 * be dismissed by a tap outside it.
 */
const showAlert = (title: string) =>
  Alert.alert(title, '', [{ text: 'Cancel', style: 'cancel', onPress: noop }], { cancelable: true });

/**
 * The keys are the kinds that Advice accepts. The colour called shadow is used twice, for the glow
 * around the box and for the icon.
 */
const ADVICE = {
  dont: {
    title: "Don't",
    Icon: CrossIcon,
    background: theme.palette.backgroundError.hex,
    shadow: theme.palette.error.hex,
  },
  do: {
    title: 'Do',
    Icon: CheckIcon,
    background: theme.palette.backgroundSuccess.hex,
    shadow: theme.palette.success.hex,
  },
};

/**
 * The colours depend on the kind and are therefore added inline, after the look that both kinds
 * share.
 */
function Advice({ kind, children }: { kind: keyof typeof ADVICE; children: ReactNode }) {
  const { title, Icon, background, shadow } = ADVICE[kind];
  return (
    <View style={[styles.advice, { backgroundColor: background, shadowColor: shadow }]}>
      <View style={styles.adviceTitle}>
        <Icon width={24} height={24} color={shadow} />
        <Caption kind="secondary" text={title} />
      </View>
      {children}
    </View>
  );
}

const Code = ({ name }: { name: string }) => <Text weight="medium">{name}</Text>;

type Container = 1 | 2;
/**
 * Says which buttons lie in which container. ContainerPair draws from it and the examples build
 * their actions from it, so the buttons on the screen and the actions offered cannot drift apart.
 */
const BUTTONS = { 1: [1, 2], 2: [3, 4] } as const;

interface ContainerPairProps {
  /**
   * Makes the alert text for a press on a button; the label of the button does not depend on it.
   */
  alertOfButton: (button: number) => string;
  /** Draws one container around its content. */
  frame: (container: Container, content: ReactNode) => ReactNode;
}

/**
 * Sets the two containers side by side and hands the finished content of each to frame, which adds
 * the outer element. In each container the first button is primary and the second secondary, so 1
 * and 3 look alike, as do 2 and 4.
 */
const ContainerPair = ({ alertOfButton, frame }: ContainerPairProps) => (
  <View style={styles.pair}>
    {([1, 2] as const).map(container => (
      <View key={container}>
        {frame(
          container,
          <>
            <Caption text={`Container ${container}`} />
            {BUTTONS[container].map((button, place) => (
              <Button
                key={button}
                accessibilityLabel={`Button ${button}`}
                kind={place === 0 ? 'primary' : 'secondary'}
                onPress={() => showAlert(alertOfButton(button))}
                style={styles.button}
              >
                {String(button)}
              </Button>
            ))}
          </>,
        )}
      </View>
    ))}
  </View>
);

/** Offers a screen reader each named action under its label; performing it shows the alert. */
function actions(
  offered: Record<string, { label: string; alert?: string }>,
): Pick<ViewProps, 'accessibilityActions' | 'accessible' | 'onAccessibilityAction'> {
  // accessible turns the container into a single element for the screen reader. On iOS the buttons
  // inside can then no longer be focused one by one, which is why they have to be offered again as
  // actions.
  return {
    accessible: true,
    accessibilityActions: Object.entries(offered).map(([name, { label }]) => ({ name, label })),
    // The keys of the record travel as action names and come back here. With { b3: { label:
    // 'Button 3' } } the screen reader offers "Button 3"; performing it delivers the name "b3",
    // which finds the entry again and shows its label, as it has no alert of its own.
    onAccessibilityAction: ({ nativeEvent: { actionName } }) => {
      const action = offered[actionName];
      // A name that is not in the record is ignored.
      if (action) showAlert(action.alert ?? action.label);
    },
  };
}

const COLORS = { 1: 'lightblue', 2: '#ffc0cb' };

/**
 * Without spoken there is nothing to spread, and the result is the container of the bad example.
 * The props after the spread win, so spoken cannot replace the press handler or the style.
 */
function clickable(container: Container, content: ReactNode, spoken?: ReturnType<typeof actions>) {
  return (
    <Pressable
      {...spoken}
      borderRadius={14}
      onPress={() => showAlert(`Container ${container}`)}
      style={[styles.container, { backgroundColor: COLORS[container] }]}
    >
      {content}
    </Pressable>
  );
}

/**
 * In the good half, container 2 offers activate, b3 and b4. activate stands for the usual double
 * tap and shows "Container 2", the same alert as a press on the container; the other two show the
 * same texts as presses on the buttons.
 */
export const NestedButtons = () => (
  <View style={styles.example}>
    <Advice kind="dont">
      <Text>
        Hier liegen je zwei Buttons in zwei klickbaren Containern. Unter iOS erreicht der Screenreader nur die äußeren
        Container 1 und 2, nicht aber die Buttons 1 bis 4.
      </Text>
    </Advice>
    <View style={styles.afterAdvice} />
    <ContainerPair alertOfButton={button => `Button ${button}`} frame={clickable} />
    <View style={styles.betweenAdvice} />
    <Advice kind="do">
      <Text>
        Damit der Screenreader die Buttons in einem klickbaren Container erreicht, müssen am umschließenden Container{' '}
        <Code name="accessibilityActions" /> definiert sein.
      </Text>
    </Advice>
    <View style={styles.afterAdvice} />
    <ContainerPair
      alertOfButton={button => `Button ${button}`}
      frame={(container, content) =>
        clickable(
          container,
          content,
          actions({
            activate: { label: `Container ${container}` },
            ...Object.fromEntries(BUTTONS[container].map(button => [`b${button}`, { label: `Button ${button}` }])),
          }),
        )
      }
    />
  </View>
);

/**
 * The caller gets no say in the colour: both containers take the first one, unlike the pressable
 * ones, which differ.
 */
const plain = (content: ReactNode, spoken?: ViewProps) => (
  <View {...spoken} style={[styles.container, { backgroundColor: COLORS[1] }]}>
    {content}
  </View>
);

/**
 * Buttons alert "B1" here although they are labelled "Button 1", so each action states its alert
 * explicitly; with the label as fallback, an action and a press on the same button would show
 * different texts. There is no activate action, because these containers do nothing when pressed.
 * The label of the container gives the screen reader something to announce for the group as a
 * whole.
 */
export const ReadingOrder = () => (
  <View style={styles.example}>
    <Advice kind="dont">
      <Text>
        Hier liegen je zwei Buttons in zwei Views, die selbst <Code name="nicht" /> klickbar sein sollen. Unter iOS
        erreicht der Screenreader die Buttons in der Reihenfolge 1, 3, 2, 4. Logisch wäre 1, 2, 3, 4.
      </Text>
    </Advice>
    <View style={styles.afterAdvice} />
    <ContainerPair alertOfButton={button => `B${button}`} frame={(_, content) => plain(content)} />
    <View style={styles.betweenAdvice} />
    <Advice kind="do">
      <Text>
        Damit der Screenreader die Buttons in der logischen Reihenfolge erreicht, müssen am umschließenden Container{' '}
        <Code name="accessibilityActions" /> definiert sein. Dazu gehört ein <Code name="accessibilityLabel" />, das den
        Inhalt des Containers beschreibt.
      </Text>
    </Advice>
    <Text marginTop="s">
      Für manche Aktionen gibt es Standardgesten, etwa <Code name="activate" /> für das doppelte Tippen. Mehr dazu steht
      in der Dokumentation von React Native.
    </Text>
    <View style={styles.afterAdvice} />
    <ContainerPair
      alertOfButton={button => `B${button}`}
      frame={(container, content) =>
        plain(content, {
          accessibilityLabel: `Container ${container}`,
          ...actions(
            Object.fromEntries(
              BUTTONS[container].map(button => [`button${button}`, { label: `Button ${button}`, alert: `B${button}` }]),
            ),
          ),
        })
      }
    />
  </View>
);

/**
 * The shadow of the advice box is described twice: offset, opacity and radius are for iOS,
 * elevation is for Android.
 */
const styles = StyleSheet.create({
  example: { paddingBottom: 10 },
  advice: {
    gap: 10,
    padding: 10,
    borderRadius: 14,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.5,
    shadowRadius: 4,
    elevation: 4,
  },
  adviceTitle: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  afterAdvice: { height: 20 },
  betweenAdvice: { height: 40 },
  pair: { flexDirection: 'row', gap: 10 },
  container: { gap: 10, padding: 10, borderRadius: 14 },
  button: { width: 100 },
});
