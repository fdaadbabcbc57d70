import { createCipheriv } from 'node:crypto';
import { Router } from 'express';
import { demoCipher } from '../localSettings';
import { originOf } from '../origin';
import type { Company } from '../people';
import { recordResponses } from './recordResponses';

/** Agents who can open the demo: the serial number is both user name and password. */
export const agentNumbers: Record<Company, string[]> = { '1': ['A100001'], '3': ['A300001', 'AK00001'] };

const companies: Record<string, Company> = { cvn: '1', lsn: '3' };

const encryptFile = (content: unknown) => {
  const [key, iv] = [demoCipher.key, demoCipher.iv].map((digits) => Buffer.from(digits, 'hex'));
  const cipher = createCipheriv('aes-256-cbc', key, iv);
  return cipher.update(JSON.stringify(content), 'utf8', 'base64') + cipher.final('base64');
};

export const createDemoFiles = () =>
  Router()
    .get('/agents-:company', ({ params }, response) => {
      response.type('text').send(encryptFile(agentNumbers[companies[params.company]]));
    })
    .get('/data-:company', (request, response) => {
      const company = companies[request.params.company];
      response.type('text').send(encryptFile(recordResponses(company, originOf(request))));
    });
