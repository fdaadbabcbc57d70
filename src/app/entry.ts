import { AppRegistry } from 'react-native';
import './dictionary';
import { backgroundFetch } from '@/platform/lifecycle/backgroundFetch';
import { App } from './App';
import { sendHealthDataTask } from './background/sendHealthDataTask';

backgroundFetch.register(sendHealthDataTask);
AppRegistry.registerComponent('Corvena', () => App);
