/** All that the login screen is drawn without: browsers load it as a script of its own. */
import './lazyDictionary';

export { sendHealthData } from './background/sendHealthData';
export { initFullStore } from './store/initFullStore';
export { PushStack } from './stacks/PushStack';
export { screens } from './stacks/screens';
