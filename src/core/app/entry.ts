import { createElement } from 'react';
import { AppRegistry, Text } from 'react-native';

AppRegistry.registerComponent('CorvenaMutua', () => () => createElement(Text, null, 'CorvenaMutua'));
