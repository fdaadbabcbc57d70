/** All that the login screen is drawn without: browsers load it as a script of its own. */
import './laterDictionary';

export { sendHealthData } from './background/sendHealthData';
export { completeStore } from './store/completeStore';
export { PushStack } from './stacks/PushStack';
export { screens } from './stacks/screens';
