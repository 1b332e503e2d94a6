import {container} from '@/navigation/container';

const pageInFront = () => (container.isReady() ? container.getCurrentRoute()?.key : undefined);

/** For a step that takes its time: the answer tells later whether the page of now is still the one the user sees. */
export const staysInFront = () => {
  const page = pageInFront();
  return () => pageInFront() === page;
};
