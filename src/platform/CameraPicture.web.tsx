import type {CameraPictureProps} from './CameraPicture';

/** Told to decode aside, a browser scrolls on meanwhile; else each new picture halts the page. */
export const CameraPicture = ({address, fit, onError}: CameraPictureProps) => (
  <img
    key={address} // a reused row must not show its former picture
    src={address}
    alt=""
    decoding="async"
    draggable={false}
    onError={onError}
    style={{position: 'absolute', width: '100%', height: '100%', objectFit: fit}}
  />
);
