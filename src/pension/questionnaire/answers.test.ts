import { calculatePoints, getFinancialScoreBy, type QuestionnaireAnswers } from './answers';

test.each<[QuestionnaireAnswers, number, string]>([
  [{}, 0, 'low'],
  [
    { savingsCapacityChoice: 'noClue', longTermVisionChoice: 'twoYears', riskToleranceChoice: 'moderate' },
    4,
    'low',
  ],
  [
    { savingsCapacityChoice: 'noClue', longTermVisionChoice: 'twoYears', riskToleranceChoice: 'high' },
    5,
    'average',
  ],
  [
    { savingsCapacityChoice: 'upTo5k', longTermVisionChoice: 'tenYears', riskToleranceChoice: 'low' },
    7,
    'average',
  ],
  [
    { savingsCapacityChoice: 'upTo5k', longTermVisionChoice: 'twentyYears', riskToleranceChoice: 'low' },
    8,
    'good',
  ],
  [
    { savingsCapacityChoice: 'over5k', longTermVisionChoice: 'overTwentyYears', riskToleranceChoice: 'high' },
    12,
    'good',
  ],
])('%j is worth %i points, and a %s score', (answers, points, score) => {
  expect(calculatePoints(answers)).toBe(points);
  expect(getFinancialScoreBy(points)).toBe(score);
});
