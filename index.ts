import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';

import {AppRoot} from './src/app/AppRoot';

/** Registered twice: as 'tavlora', and by Expo as 'main'. */
AppRegistry.registerComponent('tavlora', () => AppRoot);
registerRootComponent(AppRoot);
