/*
 * Shows an accordion with three items: one with a description and a badge in its header, a plain
 * one, and a disabled one without text. Texts come from `sample`, so they follow the gallery's
 * language.
 */
import { AccordionContent } from '@/design-system/Accordion/AccordionContent';
import { AccordionHeader } from '@/design-system/Accordion/AccordionHeader';
import { AccordionItem } from '@/design-system/Accordion/AccordionItem';
import { AccordionRoot } from '@/design-system/Accordion/AccordionRoot';
import { Badge } from '@/design-system/Badge/Badge';
import { sample } from '../sample';

/**
 * `defaultValue` has to equal the `value` of an item, here "record", for that item to be the one
 * open at the start. The root is given no current value, so the accordion keeps track of it
 * itself.
 */
export function AccordionSection() {
  return (
    <AccordionRoot defaultValue="record">
      <AccordionItem value="record">
        <AccordionHeader
          title={sample('Attendance record', 'سجل الحضور')}
          description={sample('Two punches', 'حركتان')}
          trailingSlot={<Badge variant="secondary" text={2} />}
        />
        <AccordionContent
          text={sample(
            'In at 08:02, out at 17:11. The shift was nine hours long, one of them a break.',
            'الدخول 08:02 والخروج 17:11. مدة الوردية تسع ساعات منها ساعة استراحة.',
          )}
        />
      </AccordionItem>
      <AccordionItem value="tasks">
        <AccordionHeader title={sample('Tasks', 'المهام')} />
        <AccordionContent text={sample('Nothing to do.', 'لا توجد مهام.')} />
      </AccordionItem>
      <AccordionItem value="dependants" disabled>
        <AccordionHeader title={sample('Dependants', 'المعالون')} />
        <AccordionContent />
      </AccordionItem>
    </AccordionRoot>
  );
}
