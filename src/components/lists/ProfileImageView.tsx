import {Image} from 'react-native';

import placeholder from '@/Assets/Images/profile_avtar.png';
import {useFailedPicture} from '@/components/states/useFailedPicture';
import {overHttps} from '@/lib/requestAddress';
import {StatusPalette} from '@/styling/statusColours';

type Props = {
  image_url?: string | null;
  imageHeight?: number;
  imageWidth?: number;
  borderRadius?: number;
  /** hears the address of a picture that can't be loaded */
  onFailed?: (address: string) => void;
};

/** A person's picture, or the placeholder when there is none or it cannot be loaded. */
export const ProfileImageView = ({
  image_url,
  imageHeight = 56,
  imageWidth = 56,
  borderRadius = 5,
  onFailed,
}: Props) => {
  // Which address failed, so that another person's picture is tried afresh when a list reuses the row.
  const [failed, setFailed] = useFailedPicture<string>();
  const size = {height: imageHeight, width: imageWidth, borderRadius};
  return image_url && image_url !== failed ? (
    <Image
      key={image_url} // iPhones would keep the former person's photo until this one has come
      source={{uri: overHttps(image_url)}}
      resizeMode="cover"
      resizeMethod="resize" // Android would keep each photo in its full size
      style={[size, {backgroundColor: '#DCEBF7'}]}
      onError={() => {
        setFailed(image_url);
        onFailed?.(image_url);
      }}
    />
  ) : (
    <Image source={placeholder} style={[size, {borderWidth: 1, borderColor: StatusPalette.blue}]} />
  );
};
