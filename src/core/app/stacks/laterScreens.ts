export { PushStack } from './PushStack';
export { screens } from './screens';
