/*
 * Offers one button that is Pause while the film plays and Play otherwise.
 */
import pauseIcon from '@/Assets/Images/CommonIcon/pause.png';
import playIcon from '@/Assets/Images/CommonIcon/play.png';
import {PictureButton} from '@/components/forms/PictureButton';

type Props = {
  playing: boolean;
  onPlay: () => void;
  onPause: () => void;
  size?: number;
  color?: string;
};

/**
 * A press only calls the owner; the icon changes once a new `playing` comes down.
 */
export const VideoPlayerControls = ({playing, onPlay, onPause, size = 46, color}: Props) => (
  <PictureButton
    name={playing ? 'Pause' : 'Play'}
    source={playing ? pauseIcon : playIcon}
    size={size}
    tintColor={color}
    onPress={playing ? onPause : onPlay}
  />
);
