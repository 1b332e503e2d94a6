import {Image} from 'expo-image';
import {useState, type ReactNode} from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import {readHtml} from '@/lib/html/HtmlBodyReader';
import type {Letters, Look} from '@/lib/html/HtmlBodyStyle';
import type {Align, Block, Picture, TextBlock} from '@/lib/html/HtmlBodyWriter';
import {overHttps} from '@/lib/requestAddress';
import {openAddress} from '@/platform/openAddress';
import {lineColours} from '@/styling/colours';
import {Colors, FontFamily} from '@/styling/variables';

import {HtmlBodyTable} from './HtmlBodyTable';
import {schoolAddress} from './schoolAddress';

const headingScales = [1, 1.4, 1.25, 1.15, 1.05, 1, 1];
const monospace = Platform.OS === 'ios' ? 'Menlo' : 'monospace';

/** Phones slant no letters by themselves: an italic face has a name of its own. */
const faceOf = ({bold, italic, mono}: Look, isHeading: boolean) => {
  if (mono) {
    return monospace;
  }
  if (italic) {
    return bold || isHeading ? FontFamily.sfBoldItalic : FontFamily.sfItalic;
  }
  return bold ? (isHeading ? FontFamily.pfBold : FontFamily.sfBold) : undefined;
};

/** The app's faces hold none of India's scripts, so bold words in them need the phone's own bold face. */
const boldScript: TextStyle = {
  fontFamily: Platform.OS === 'ios' ? 'System' : 'sans-serif',
  fontWeight: 'bold',
};
const isIndian = /[\u0900-\u0dff]/;

const styleOf = (look: Look, size: number, isHeading: boolean, text: string): TextStyle => {
  const lines = [(look.underline || look.href) && 'underline', look.strike && 'line-through'];
  return {
    fontFamily: faceOf(look, isHeading),
    ...((look.bold || isHeading) && isIndian.test(text) && boldScript),
    ...(look.scale && {fontSize: size * look.scale}),
    ...(look.marker && {backgroundColor: look.marker}),
    ...((look.href || look.ink) && {color: look.href ? Colors.primaryText : look.ink}),
    textDecorationLine: (lines.filter(Boolean).join(' ') ||
      'none') as TextStyle['textDecorationLine'],
  };
};

const openLink = (href: string | undefined) => void openAddress(href && schoolAddress(href));

/** What stands in a list, behind its dot or number if it begins an entry. */
const Entry = ({
  bullet,
  indent,
  letter,
  children,
}: {
  bullet?: string;
  indent: number;
  letter: TextStyle;
  children: ReactNode;
}) => (
  <View style={{paddingLeft: Math.max(indent - (bullet ? 1 : 0), 0) * 22}}>
    {bullet ? (
      <View style={styles.entry}>
        <Text style={[letter, styles.bullet]}>{bullet}</Text>
        {children}
      </View>
    ) : (
      children
    )}
  </View>
);

const Paragraph = ({block, letters}: {block: TextBlock; letters: Letters}) => {
  const {runs, heading = 0, align, bullet, indent} = block;
  const size = letters.size * (headingScales[heading] ?? 1);
  const largest = Math.max(1, ...runs.map(run => ('text' in run && run.look.scale) || 1));
  const letter = {
    fontFamily: heading ? FontFamily.pfBold : FontFamily.sfRegular,
    fontSize: size,
    color: letters.color,
  };
  const hasPictures = runs.some(run => 'picture' in run);
  const lineHeight = hasPictures ? undefined : Math.round(size * largest * (heading ? 1.3 : 1.5));
  // After scrolling, VoiceOver taps beside a text that is a link, but not beside a view around it.
  const [first] = runs;
  const address = Platform.OS === 'ios' && first && 'text' in first ? first.look.href : undefined;
  const isLink = address && runs.every(run => 'text' in run && run.look.href === address);
  const words = (
    <Text
      selectable
      accessibilityRole={heading ? 'header' : undefined}
      style={[letter, styles.text, {lineHeight, textAlign: align}]}
    >
      {runs.map((run, at) => {
        if ('picture' in run) {
          return <PictureView key={at} picture={run.picture} isInLine />;
        }
        const {href} = run.look;
        return (
          <Text
            key={at}
            style={styleOf(run.look, size, heading > 0, run.text)}
            {...(href && !isLink && {accessibilityRole: 'link', onPress: () => openLink(href)})}
          >
            {run.text}
          </Text>
        );
      })}
    </Text>
  );
  const text = isLink ? (
    <Pressable accessibilityRole="link" onPress={() => openLink(address)} style={styles.link}>
      {words}
    </Pressable>
  ) : (
    words
  );
  return (
    <Entry bullet={bullet} indent={indent} letter={{...letter, lineHeight}}>
      {text}
    </Entry>
  );
};

const sides = {
  left: 'flex-start',
  center: 'center',
  right: 'flex-end',
  justify: 'flex-start',
} as const;

/** As wide as its page wants it, but never wider than the text; without a size, as the picture is. */
const PictureView = ({
  picture,
  align,
  isInLine,
}: {
  picture: Picture;
  align?: Align;
  isInLine?: boolean;
}) => {
  const {uri, alt, href} = picture;
  const [size, setSize] = useState<{width: number; height: number} | null>(null);
  const [isMissing, setIsMissing] = useState(false);
  if (isMissing) {
    return alt ? <Text style={styles.missing}>{alt}</Text> : null;
  }
  const given =
    picture.width && picture.height ? {width: picture.width, height: picture.height} : size;
  const ratio = given && given.width / given.height;
  const width = picture.width ?? (picture.height && ratio ? picture.height * ratio : given?.width);
  const lowered = {transform: [{translateY: Math.min((given?.height ?? 0) / 2 - 4, 6)}]};
  return (
    <Pressable
      disabled={!href}
      accessibilityRole={href ? 'link' : 'image'}
      accessibilityLabel={alt || (href ? 'Picture with a link' : 'Picture')}
      onPress={() => openLink(href)}
      style={[
        styles.picture,
        isInLine && (Platform.OS === 'web' ? styles.inLine : lowered),
        align && {alignSelf: sides[align]},
        ratio ? {width} : styles.awaited,
      ]}
    >
      <Image
        source={overHttps(schoolAddress(uri))}
        contentFit="contain"
        // Phones take the height from the width before they limit that, so only the frame has a limit.
        style={ratio ? {width: '100%', aspectRatio: ratio} : styles.unmeasured}
        onLoad={({source}) => setSize(known => known ?? source)}
        onError={() => setIsMissing(true)}
      />
    </Pressable>
  );
};

const Blocks = ({blocks, letters}: {blocks: Block[]; letters: Letters}) =>
  blocks.map((block, at) => {
    const above = blocks[at - 1];
    const isApart = above && (block.kind !== 'text' || block.isApart || above.kind !== 'text');
    const isQuote = block.kind === 'text' && block.isQuote;
    const goesOn = isQuote && above?.kind === 'text' && above.isQuote;
    const space = isApart && {[goesOn ? 'paddingTop' : 'marginTop']: letters.size * 0.7};
    return (
      <View key={at} style={[isQuote && styles.quote, space]}>
        {block.kind === 'text' && <Paragraph block={block} letters={letters} />}
        {block.kind === 'picture' && (
          <Entry
            bullet={block.bullet}
            indent={block.indent}
            letter={{
              fontFamily: FontFamily.sfRegular,
              fontSize: letters.size,
              color: letters.color,
            }}
          >
            <View style={block.bullet && styles.beside}>
              <PictureView key={block.picture.uri} picture={block.picture} align={block.align} />
            </View>
          </Entry>
        )}
        {block.kind === 'line' && <View style={styles.line} />}
        {block.kind === 'table' && (
          <HtmlBodyTable
            {...block}
            letters={letters}
            drawCell={(content, inside) => <Blocks blocks={content} letters={inside} />}
          />
        )}
      </View>
    );
  });

type Props = {
  html: string | null | undefined;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** for mails: a line of the source is a line on the screen, also between tags */
  keepsLineBreaks?: boolean;
};

/**
 * A text that the server sends as HTML, or as plain text, shown in the app's own fonts. Nothing
 * in it can run; links open outside the app; it is as high as its content.
 */
export const HtmlBody = ({html, size = 16, color = Colors.text, style, keepsLineBreaks}: Props) => (
  <View style={style}>
    <Blocks blocks={readHtml(html ?? '', keepsLineBreaks)} letters={{size, color}} />
  </View>
);

const styles = StyleSheet.create({
  text: {flexShrink: 1, overflowWrap: 'anywhere'} as TextStyle,
  link: {flexShrink: 1},
  entry: {flexDirection: 'row'},
  beside: {flex: 1},
  bullet: {minWidth: 22, paddingRight: 6},
  quote: {paddingLeft: 12, borderLeftWidth: 3, borderLeftColor: `${Colors.primary}66`},
  picture: {maxWidth: '100%', overflow: 'hidden'},
  inLine: {verticalAlign: 'middle'} as ViewStyle,
  awaited: {width: '100%', height: 120, borderRadius: 6, backgroundColor: '#0f26410a'},
  // Android tells a picture's size after it was reduced to fit: here only the width reduces it.
  unmeasured: {width: '100%', height: Platform.OS === 'android' ? 4000 : '100%'},
  missing: {fontFamily: FontFamily.sfRegular, fontSize: 14, color: Colors.greyB3},
  line: {height: 1, backgroundColor: lineColours.frame},
});
