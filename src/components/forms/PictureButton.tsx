import {
  Image,
  Pressable,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

type Props = {
  /** what a screen reader calls it: "Back", "Remove photo.jpg" */
  name: string;
  source: ImageSourcePropType;
  onPress?: () => void;
  disabled?: boolean;
  size?: number;
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
};

const fingertip = 44;

/** A touchable picture. It can be hit over 44 points, whatever room the picture takes. */
export const PictureButton = ({
  name,
  source,
  onPress,
  disabled,
  size = 24,
  tintColor,
  style,
}: Props) => {
  const reach = Math.max(0, (fingertip - size) / 2);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [
        // side by side: in a browser `margin` would win over a single side in `style`
        {marginTop: -reach, marginRight: -reach, marginBottom: -reach, marginLeft: -reach},
        {padding: reach, borderRadius: 10, opacity: pressed ? 0.5 : 1},
        style,
      ]}
    >
      <Image
        source={source}
        resizeMode="contain"
        tintColor={tintColor}
        style={{width: size, height: size}}
      />
    </Pressable>
  );
};
