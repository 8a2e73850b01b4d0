import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  // biome-ignore lint/style/noRestrictedImports: this is the text that all screens use
  Text as SystemText,
  // biome-ignore lint/style/noRestrictedImports: and this their input
  TextInput as SystemTextInput,
  type TextProps as SystemTextProps,
  type TextInputInstance,
  type TextInputProps,
  type TextInstance,
} from 'react-native';
// Not from the index: a browser's first load, which draws a text, would bring every picture with it.
import { type TypographyName, typographies } from '../theme/fonts';
import { useColors } from '../theme/theme';
import type { ColorName } from '../theme/themes';
import { useSpokenText } from './useSpokenText';

interface TextProps extends SystemTextProps {
  ref?: Ref<TextInstance>;
  typography?: TypographyName;
  /** A colour of the theme. Others go into `style`. */
  color?: ColorName;
  center?: boolean;
}

/** A text keeps its size, whatever the phone's font size: the layouts rely on it. */
export function Text({ typography = 'text', color, center, style, children, ...props }: TextProps) {
  const colors = useColors();
  const { textId, labelledBy } = useSpokenText(props);
  return (
    <SystemText
      allowFontScaling={false}
      {...props}
      aria-labelledby={labelledBy}
      style={[
        typographies[typography],
        color && { color: colors[color] },
        center && { textAlign: 'center' },
        style,
      ]}
    >
      {textId ? <SystemText id={textId}>{joined(children)}</SystemText> : joined(children)}
    </SystemText>
  );
}

/**
 * A browser that translates the page puts pieces of its own in place of the text. Where there were several,
 * it would go on showing the old ones after a change.
 */
const joined = (children: ReactNode) =>
  Array.isArray(children) && children.every(isPlain) ? children.filter(isShown).join('') : children;

const isPlain = (child: unknown) => typeof child !== 'object' || child === null;
const isShown = (child: unknown) => typeof child === 'string' || typeof child === 'number';

export function TextInput(props: TextInputProps & { ref?: Ref<TextInputInstance> }) {
  return (
    <SystemTextInput allowFontScaling={false} {...props} style={[styles.input, props.style]} />
  );
}

const styles = StyleSheet.create({
  // Browsers would draw a frame of their own around the focused one.
  input: { outlineStyle: 'solid', outlineWidth: 0 },
});
