/*
 * Builds the HTML of an approved letter as a header, a content and a footer. The addressee, date
 * and type come from the request's facts, while the job title, salary and company are read when
 * the letter is made. Two letters from the same request can therefore differ if those have changed
 * in between.
 */
import { drawLogo } from '../drawings.ts';
import { fileUrl, storeFile } from '../files.ts';
import { companyOf, getPerson } from '../people.ts';
import { refuse } from '../Refusal.ts';
import { salaryOf } from '../salaries.ts';
import type { World } from '../World.ts';
import { words } from '../words.ts';
import type { LetterFacts } from './kinds/letter.ts';
import type { ServiceRequest } from './ServiceRequest.ts';

/** The parts of an approved letter, from which the client makes a PDF. */
export function letterDocument(world: World, request: ServiceRequest<LetterFacts>) {
  // Comes first so that a refused call neither reads the salary nor stores a logo.
  if (request.status !== 'approved') {
    refuse(words('This letter has not been approved.', 'لم تتم الموافقة على هذا الخطاب.'));
  }
  const person = getPerson(world, request.personId);
  const company = companyOf(world, person);
  const { letter_type, directed_to_en, directed_to_ar, date } = request.facts;
  const { total, currency } = salaryOf(world, person);
  const picture = Buffer.from(drawLogo(company.id));
  // The header refers to the logo by its address, so the picture has to be stored before `fileUrl`
  // can be asked for one. This happens on each call.
  const logo = storeFile(world, 'logo.svg', 'image/svg+xml', picture);
  return {
    header: `<table style="width:100%;padding:30px 50px"><tr><td><img width="90" src="${fileUrl(world, logo)}"></td><td style="text-align:right"><strong>${company.name.en}</strong><br>${company.name.ar}</td></tr></table>`,
    content: `<h1>${letter_type.name.en}</h1><p>${date}</p><p>&nbsp;</p><p>To: ${directed_to_en}</p><p>&nbsp;</p><p>We confirm that <strong>${person.name.en}</strong> (${person.code}) has worked for us as ${person.jobTitle.name.en} since ${person.joiningDate} with a monthly salary of ${total.toLocaleString('en-US')} ${currency}.</p><!-- pagebreak --><div dir="rtl"><h1>${letter_type.name.ar}</h1><p>إلى: ${directed_to_ar}</p><p>&nbsp;</p><p>نفيد بأن <strong>${person.name.ar}</strong> يعمل لدينا بوظيفة ${person.jobTitle.name.ar} منذ ${person.joiningDate}.</p></div>`,
    footer: `<hr><p style="text-align:center;padding-bottom:30px"><small>${company.name.en} · Riyadh</small></p>`,
  };
}
