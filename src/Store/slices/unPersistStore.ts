import {set, slice} from '../slice';

type UnPersistStoreState = {
  isClicked: boolean;
};

const initial: UnPersistStoreState = {
  isClicked: false,
};

export const unPersistStore = slice('unPersist', initial, {
  setIsClicked: set('isClicked'),
});
