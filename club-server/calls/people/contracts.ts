import { page } from '../../answers';
import type { Club } from '../../club';
import { addDays, isDate, today } from '../../dates';
import { number, text } from '../../fields';
import { sentFile } from '../../files';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { contractTypes, seedContracts, type Contract } from '../../seed/contracts';
import { fullName, seedPeople } from '../../seed/people';
import { seedRoles } from '../../seed/roles';
import { insert } from '../../table';
import { shown } from '../../words';
import { holderOf } from './people';

/** With whom the club has agreed on what, and until when. */
export function contractCalls(app: ClubApp, club: Club) {
  const base = '/stakeholders_dashboard/contracts';
  const sees = needs('Contracts');
  const contracts = () => club.data(seedContracts);
  const contractOf = (c: ClubContext) => found(contracts().get(Number(c.req.param('id'))), 'contract');
  const isActive = ({ end_date }: Contract) => end_date >= today(club);

  app.get(`${base}/`, sees, (c) => {
    const personOf = ({ person }: Contract) => club.data(seedPeople).get(person ?? 0);
    const { search } = c.req.query();
    const rows = [...contracts().values()].reverse().filter((contract) => {
      const person = personOf(contract);
      return finds(search, contract.title, person ? fullName(person) : '');
    });
    return page(c, 'results', rows, (contract) => {
      const person = personOf(contract);
      const kind = contractTypes.get(contract.type ?? 0);
      return {
        ...contract,
        user: person && { id: person.account, name: fullName(person) },
        user_type: person ? club.data(seedRoles).get(person.role)?.name : '',
        contract_type: kind && shown(c, kind.name),
        status: isActive(contract) ? 'Active' : 'Expired',
      };
    });
  });

  app.get('/stakeholders_dashboard/contracts-count/', sees, (c) => {
    const all = [...contracts().values()];
    const active = all.filter(isActive);
    const soon = addDays(today(club), 30);
    return c.json({
      total: all.length,
      active: active.length,
      expired: all.length - active.length,
      expiring: active.filter(({ end_date }) => end_date <= soon).length,
    });
  });

  app.get('/stakeholders_dashboard/contract-types/', sees, (c) =>
    c.json([...contractTypes.values()].map((type) => ({ ...type, name: shown(c, type.name) }))),
  );

  /** What isn't sent stays as it was before. */
  const read = async (c: ClubContext, before?: Contract): Promise<Omit<Contract, 'id'>> => {
    const body = c.get('body');
    const [title, start_date, end_date] = [text(body.title), text(body.start_date), text(body.end_date)];
    check({
      title: !title && blank,
      start_date: !isDate(start_date) && 'Enter a valid date.',
      end_date:
        (!isDate(end_date) && 'Enter a valid date.') ||
        (end_date < start_date && 'The last day must not be before the first.'),
      salary: !before && number(body.salary) === null && 'Enter a number above 0.',
    });
    return {
      person: holderOf(club, body.user)?.id ?? before?.person ?? null,
      type: number(body.contract_type) ?? before?.type ?? null,
      title,
      start_date,
      end_date,
      salary: number(body.salary)?.toFixed(2) ?? before?.salary ?? '',
      currency: text(body.currency),
      notes: text(body.additional_notes) || (before?.notes ?? ''),
      document: await sentFile(club, body.document, before?.document ?? null),
    };
  };

  app.post(`${base}/`, needs('Add Contracts'), async (c) =>
    c.json({ id: insert(contracts(), await read(c)).id }, 201),
  );
  app.put(`${base}/:id/`, needs('Edit Contracts'), async (c) => {
    const contract = contractOf(c);
    return c.json({ id: Object.assign(contract, await read(c, contract)).id });
  });
  app.post(`${base}/:id/renew/`, needs('Renew Contracts'), async (c) => {
    contractOf(c);
    return c.json({ id: insert(contracts(), await read(c)).id }, 201);
  });
  app.delete(`${base}/:id/`, needs('Delete Contracts'), (c) => {
    contracts().delete(contractOf(c).id);
    return c.json({});
  });
}
