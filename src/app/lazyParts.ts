/** Everything that the login screen doesn't need. Browsers load it as a separate script. */
import './lazyDictionary';

export { sendHealthData } from './background/sendHealthData';
export { initFullStore } from './store/initFullStore';
export { PushStack } from './stacks/PushStack';
export { screens } from './stacks/screens';
