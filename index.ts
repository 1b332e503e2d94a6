import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';

import {AppRoot} from './src/app/AppRoot';

/** The phone's own project asks for the app's name; the toolkit's for its own. */
AppRegistry.registerComponent('tavlora', () => AppRoot);
registerRootComponent(AppRoot);
