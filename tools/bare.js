// React Native with one empty screen: what the app's start-up is measured against.
import { AppRegistry, View } from 'react-native';

AppRegistry.registerComponent('Bare', () => View);
