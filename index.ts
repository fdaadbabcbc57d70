import 'expo';
import { start } from '@/platform/start';

start(() => require('@/app/entry'));
