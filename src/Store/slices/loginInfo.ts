import {data, set, slice} from '../slice';

type LoginInfoState = {
  loginInfoData: Record<string, unknown>;
  loading: boolean;
};

const initial: LoginInfoState = {
  loginInfoData: {},
  loading: true,
};

export const loginInfo = slice('loginInfo', initial, {
  setLoginInfo: data('loginInfoData', 'loading'),
  setLoginInfoLoading: set('loading'),
});
