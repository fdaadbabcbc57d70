import { createElement } from 'react';
import { AppRegistry, Text } from 'react-native';

const App = () => createElement(Text, null, 'CorvenaMutua');

AppRegistry.registerComponent('CorvenaMutua', () => App);
