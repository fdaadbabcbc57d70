import { AccidentType } from '@/core/kinds/accidentType';
import { getEffectiveDraft } from './getEffectiveDraft';
import { CoverageType } from './kinds';

const { me, meAndCounterpart, carOther } = AccidentType;

test.each([
  [me, CoverageType.kasko, carOther],
  [me, CoverageType.other, me],
  [meAndCounterpart, undefined, carOther],
])(
  'an accident of the type "%s" with the cover "%s" has the type "%s" if it happened abroad',
  (accidentType, cover, abroad) => {
    const draft = { accidentType, coverageType: cover };
    expect(getEffectiveDraft({ ...draft, accidentData: { place: { nationCode: 'ES' } } }).accidentType).toBe(
      abroad,
    );
    expect(getEffectiveDraft({ ...draft, accidentData: { place: { nationCode: 'IT' } } })).toMatchObject(
      draft,
    );
  },
);

test.each([
  [CoverageType.kasko, 'IT', true],
  [CoverageType.kasko, 'ES', false],
  [CoverageType.other, 'IT', false],
] as const)(
  'a claim with the cover "%s" in the country %s contains the car shop: %s',
  (coverageType, nationCode, isNamed) => {
    const cartoolData = { name: 'Officina Riva' };
    const told = getEffectiveDraft({
      accidentType: me,
      coverageType,
      cartoolData,
      accidentData: { place: { nationCode } },
    });
    expect(told.cartoolData).toBe(isNamed ? cartoolData : undefined);
  },
);
