import 'expo';
import { start } from '@/platform/start';

start(() => require('@/core/app/entry'));
