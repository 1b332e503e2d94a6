import {useRef} from 'react';

import type {SliderProps} from './Slider';

const thumbs = ['-webkit-slider-thumb', '-moz-range-thumb'].map(
  thumb =>
    `.slider::${thumb}{appearance:none;width:18px;height:18px;border:0;border-radius:9px;background:var(--thumb)}`,
);

/** The browser's own slider: it can also be moved with the arrow keys. */
export const Slider = ({
  label,
  value,
  maximum,
  valueText,
  disabled,
  colours,
  ...props
}: SliderProps) => {
  const isHeld = useRef(false);
  const start = () => {
    isHeld.current = true;
    props.onSlideStart();
  };
  const end = () => {
    if (isHeld.current) {
      isHeld.current = false;
      props.onSlideComplete();
    }
  };
  const step = Math.floor(value);
  const share = `${(100 * step) / maximum}%`;
  const [before, after] = colours;
  return (
    <>
      <style href="slider" precedence="default">
        {thumbs.join('')}
      </style>
      <input
        type="range"
        className="slider"
        aria-label={label}
        aria-valuetext={valueText}
        min={0}
        max={maximum}
        value={step}
        disabled={disabled}
        onPointerDown={start}
        onPointerUp={end}
        onPointerCancel={end}
        onChange={event => props.onSlide(Number(event.target.value))}
        style={{
          ['--thumb' as string]: before,
          appearance: 'none',
          width: '100%',
          height: 4,
          margin: '16px 0',
          borderRadius: 2,
          background: `linear-gradient(to right, ${before} ${share}, ${after} ${share})`,
        }}
      />
    </>
  );
};
