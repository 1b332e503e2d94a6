// A worker: makes camera pictures small beside the page, which scrolls on meanwhile.

/** Without a `width` the picture is no longer wanted. */
export type Wanted = {id: number; address: string; width?: number};
export type Shrunk = {id: number; small?: ImageBitmap};

type Scope = {
  onmessage: (event: MessageEvent<Wanted>) => void;
  postMessage: (reply: Shrunk, handedOver: Transferable[]) => void;
};
const page = globalThis as unknown as Scope;

/** The rest of the processor renders the page. */
const most = Math.max(1, navigator.hardwareConcurrency >> 1);

let waiting: Wanted[] = [];
let running = 0;

const shrink = async ({address, width}: Wanted) => {
  const file = await fetch(address);
  if (!file.ok) {
    throw new Error(String(file.status));
  }
  return createImageBitmap(await file.blob(), {resizeWidth: width, resizeQuality: 'medium'});
};

/** The newest first: it is the one in sight. */
const next = async () => {
  const wanted = running < most ? waiting.pop() : undefined;
  if (!wanted) {
    return;
  }
  running += 1;
  const small = await shrink(wanted).catch(() => undefined);
  page.postMessage({id: wanted.id, small}, small ? [small] : []);
  running -= 1;
  void next();
};

page.onmessage = ({data}) => {
  waiting = data.width ? [...waiting, data] : waiting.filter(({id}) => id !== data.id);
  void next();
};
