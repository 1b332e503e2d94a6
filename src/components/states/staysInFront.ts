import {container} from '@/navigation/container';

const pageInFront = () => (container.isReady() ? container.getCurrentRoute()?.key : undefined);

/** For a step that takes its time: the answer tells later whether the user is still on the same page. */
export const staysInFront = () => {
  const page = pageInFront();
  return () => pageInFront() === page;
};
