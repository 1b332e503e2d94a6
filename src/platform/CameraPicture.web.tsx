import {useEffect, useRef, useState} from 'react';

import type {CameraPictureProps} from './CameraPicture';
import type {Shrunk, Wanted} from './shrinkPictures';

/** A picture that scrolls past within this time, in ms, is not fetched. */
const fetchDelay = 120;

let worker: Worker | undefined;
let asked = 0;

/** Has a picture made `width` points wide; returns a function that cancels. */
const askForSmall = (address: string, width: number, onReady: (small?: ImageBitmap) => void) => {
  worker ??= new Worker(new URL('./shrinkPictures', window.location.href));
  const helper = worker;
  const wanted: Wanted = {id: (asked += 1), address, width: Math.ceil(width * devicePixelRatio)};
  const take = ({data}: MessageEvent<Shrunk>) => {
    if (data.id === wanted.id) {
      helper.removeEventListener('message', take);
      onReady(data.small);
    }
  };
  helper.addEventListener('message', take);
  helper.postMessage(wanted);
  return () => {
    helper.removeEventListener('message', take);
    helper.postMessage({...wanted, width: undefined});
  };
};

const Picture = ({address, fit, onError}: CameraPictureProps) => {
  const ref = useRef<HTMLCanvasElement>(null);
  // Its server lets a page show the picture, but not read it.
  const [isForeign, setIsForeign] = useState(false);
  useEffect(() => {
    const canvas = ref.current;
    if (!canvas) {
      return;
    }
    let callOff: (() => void) | undefined;
    const timer = setTimeout(() => {
      // Landscape photos fill an upright frame too.
      const width = Math.max(canvas.clientWidth, canvas.clientHeight * 1.5);
      callOff = askForSmall(address, width, small => {
        if (small) {
          Object.assign(canvas, {width: small.width, height: small.height});
          canvas.getContext('bitmaprenderer')?.transferFromImageBitmap(small);
        } else {
          setIsForeign(true);
        }
      });
    }, fetchDelay);
    return () => {
      clearTimeout(timer);
      callOff?.();
    };
  }, [address]);
  const style = {position: 'absolute', width: '100%', height: '100%', objectFit: fit} as const;
  return isForeign ? (
    <img src={address} alt="" decoding="async" draggable={false} onError={onError} style={style} />
  ) : (
    <canvas ref={ref} style={style} />
  );
};

/** A reused row must not show its former picture. */
export const CameraPicture = (picture: CameraPictureProps) => (
  <Picture key={picture.address} {...picture} />
);
