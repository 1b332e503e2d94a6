import type {Endpoints} from '../core/endpoints';
import {campus} from './campus';
import {fees} from './fees';
import {home} from './home';
import {mail} from './mail';
import {messages} from './messages';
import {quiz} from './quiz';
import {signin} from './signin';

/** Every feature's endpoints; a new feature adds its file here. */
const features: Endpoints[] = [signin, home, messages, mail, campus, fees, quiz];

export const endpoints = {
  open: Object.assign({}, ...features.map(({open}) => open)) as Required<Endpoints>['open'],
  student: Object.assign(
    {},
    ...features.map(({student}) => student),
  ) as Required<Endpoints>['student'],
  staff: Object.assign({}, ...features.map(({staff}) => staff)) as Required<Endpoints>['staff'],
};
