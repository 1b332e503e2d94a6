import {ListCard} from '@/components/lists/ListCard';
import {RequisitionBy, RequisitionTop} from '@/components/lists/RequisitionListRow';
import {LabelValue} from '@/components/text/LabelValue';
import {TwoColumns} from '@/components/text/TwoColumns';
import type {Choice} from '@/contract/common';
import type {ApprovalRequisition} from '@/contract/requisitions';
import {GetMonth} from '@/lib/dates';
import {sameId} from '@/lib/sameId';

type Props = {requisition: ApprovalRequisition; stores: readonly Choice[]};

/** Who wants something, from which store and until when. */
export const RequisitionFacts = ({requisition, stores}: Props) => {
  const {requistionno, requistiontype, requistionbyname, requireddate, storeid} = requisition;
  const store = stores.find(({id}) => sameId(id, storeid));
  const facts = [
    ['Requisition No:', requistionno],
    ['Requisition Type:', requistiontype],
    ['Store:', store?.name],
    ['Amount:', undefined],
    ['Required Date:', GetMonth(requireddate)],
  ] as const;
  return (
    <ListCard header={<RequisitionTop item={requisition} />}>
      <TwoColumns>
        {facts.map(([label, value]) => (
          <LabelValue key={label} isStacked label={label} value={value} missing="NA" />
        ))}
        <RequisitionBy name={requistionbyname} />
      </TwoColumns>
    </ListCard>
  );
};
