import { createElement, createRef } from 'react';
import { AppRegistry, TextInput } from 'react-native';
import { FlowPager, type FlowPagerHandle } from '@/ui/flow/FlowPager';
import { loadLayout } from './layout';
import { listMoved } from './nativeParents';
import { onAndroid } from './platformTests';

const pager = createRef<FlowPagerHandle>();
const children = ['first', 'second'].map((key) => createElement(TextInput, { key }));
const props = { ref: pager, onPageSelected: () => {}, children };

const Flow = () => createElement(FlowPager, props);

// iPhones remove hidden pages, and create their fields anew.
onAndroid(
  'the fields of a page keep their native parent while the customer visits the next page',
  async () => {
    await loadLayout();
    AppRegistry.registerComponent('Flow', () => Flow);
    AppRegistry.runApplication('Flow', { rootTag: 1 as never, initialProps: {} });
    for (const page of [1, 0]) {
      await jest.advanceTimersByTimeAsync(1000);
      pager.current!.setPage(page);
    }
    await jest.advanceTimersByTimeAsync(1000);
    expect(listMoved()).toEqual([]);
  },
);
