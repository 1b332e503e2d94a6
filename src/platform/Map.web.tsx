export {DrawnMap as Map} from './DrawnMap';
