// The browser knows no setting for the size of type: these texts grow as a phone's do.
import { createContext, useContext } from 'react';
import type { TextInputProps, TextProps, TextStyle } from 'react-native';
import { Dimensions, StyleSheet, Text as WebText, TextInput as WebTextInput } from 'react-native-web';
import { fontScale, isIos } from './device';

type Scaling = Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>;
type Type = Scaling & Pick<TextStyle, 'fontSize' | 'lineHeight'>;

/** What a text inherits from the text around it, before scaling. */
const Around = createContext<Type>({});

function typeOf(text: Scaling & Pick<TextProps, 'style'>, around: Type): Type {
  const style: TextStyle = StyleSheet.flatten(text.style) ?? {};
  return {
    fontSize: style.fontSize ?? around.fontSize,
    lineHeight: style.lineHeight ?? around.lineHeight,
    allowFontScaling: text.allowFontScaling ?? around.allowFontScaling,
    maxFontSizeMultiplier: text.maxFontSizeMultiplier ?? around.maxFontSizeMultiplier,
  };
}

function scaled({ fontSize = 14, lineHeight, allowFontScaling = true, maxFontSizeMultiplier }: Type) {
  const scale = allowFontScaling ? Math.min(fontScale, maxFontSizeMultiplier || fontScale) : 1;
  // Android's limit holds for the letters alone.
  const lineScale = allowFontScaling && !isIos ? fontScale : scale;
  return { fontSize: fontSize * scale, ...(lineHeight && { lineHeight: lineHeight * lineScale }) };
}

function ScaledText(text: TextProps) {
  const type = typeOf(text, useContext(Around));
  return (
    <Around value={type}>
      <WebText {...text} style={[text.style, scaled(type)]} />
    </Around>
  );
}

const ScaledTextInput = Object.assign(
  (input: TextInputProps) => <WebTextInput {...input} style={[input.style, scaled(typeOf(input, {}))]} />,
  { State: WebTextInput.State },
);

export const Text = fontScale === 1 ? WebText : ScaledText;
export const TextInput = fontScale === 1 ? WebTextInput : ScaledTextInput;

// The browser's measures are made anew at every resize; as the first listener, this one runs before the app's.
function reportFontScale() {
  Dimensions.get('window').fontScale = fontScale;
  Dimensions.get('screen').fontScale = fontScale;
}
reportFontScale();
Dimensions.addEventListener('change', reportFontScale);
