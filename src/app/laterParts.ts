/** All that the login screen is drawn without: browsers load it as a script of its own. */
export { sendHealthData } from './background/sendHealthData';
export { rootWatcher } from './store/rootWatcher';
export { PushStack } from './stacks/PushStack';
export { screens } from './stacks/screens';
