import 'expo';
import { start } from '@/platform/lifecycle/start';

start(() => require('@/app/entry'));
