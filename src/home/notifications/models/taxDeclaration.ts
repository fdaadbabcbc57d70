import { isLusentaBuild } from '@/core/configuration/native';

const cvnCodes = ['C50A', 'C50C', 'C51A'];

const lsnCodes = `
  006A 006B 007A 007B 010F 034A 034B 035B 046B 050A 051A 055A 097A 142A 146A 148A 152A 152B 152C 158A
  158B 158C 158D 170A 171A 175A 176A 180A 180B 181A 182A 192A 198A 202A 202B 202C 208B 212B 218B 225A
  226A 232B 236A 238B 245A 246A 261A 261D 281A 281B 281C 284B 286A 286B 302C 308C 342A 344C 345D 348A
  362A 362B 362C 365A 365B 367B 368A 368C 373A 382A 388A 401A 402A 447A 458A 459A 460A 461A 463A 482A
  484A 486A 486B 491A 491B 491C 502A 505A 505B 508A 519A 519B 519C 525A 526A 529A 535A 536A 542A 545A
  546A 548A 551A 582A 588A 701B 702A 704B 708A 710A 725B 726B 740A 742A 746A 748A 782A 788A B01A B01B
  B02A B02B B03A B03B B04A B04B B05A B06A B61C C01A C01B C01C C03A C03B C03C C04A C05A C10A C10B C10C
  C11A C11B C11C C12A C12B C13A G04A L01A L01C
`
  .trim()
  .split(/\s+/);

/** Whether the premiums of this product can be declared to the tax office. */
export const checkCode = (productCode = '') => (isLusentaBuild() ? lsnCodes : cvnCodes).includes(productCode);

export const isTaxDeclarationTitle = (title?: string | null) => {
  const words = title?.toLowerCase() ?? '';
  return words.includes('dichiarazion') && words.includes('fiscal');
};
