import { createRef } from 'react';
import { TextInput } from 'react-native';
import { FlowPager, type FlowPagerHandle } from '@/ui/flow/FlowPager';
import { listMoved } from './nativeParents';
import { onAndroid } from './platformTests';
import { render, wait } from './render';

// iPhones remove hidden pages, and create their fields anew.
onAndroid(
  'the fields of a page keep their native parent while the customer visits the next page',
  async () => {
    const pager = createRef<FlowPagerHandle>();
    await render(
      <FlowPager onPageSelected={() => {}} ref={pager}>
        <TextInput />
        <TextInput />
      </FlowPager>,
    );
    for (const page of [1, 0]) {
      pager.current!.setPage(page);
      await wait();
    }
    expect(listMoved()).toEqual([]);
  },
);
