import { AccidentType } from '@/core/kinds/accidentType';
import { asTold } from './asTold';
import { CoverageType } from './kinds';

const { me, meAndCounterpart, carOther } = AccidentType;

test.each([
  [me, CoverageType.kasko, carOther],
  [me, CoverageType.other, me],
  [meAndCounterpart, undefined, carOther],
])(
  'an accident of the kind %s and %s counts abroad as %s, and in Italy as it is',
  (accidentType, cover, abroad) => {
    const draft = { accidentType, coverageType: cover };
    expect(asTold({ ...draft, accidentData: { place: { nationCode: 'ES' } } }).accidentType).toBe(abroad);
    expect(asTold({ ...draft, accidentData: { place: { nationCode: 'IT' } } })).toMatchObject(draft);
  },
);
