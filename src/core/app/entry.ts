import { AppRegistry } from 'react-native';
import './dictionary';
import { App } from './App';

AppRegistry.registerComponent('Corvena', () => App);
