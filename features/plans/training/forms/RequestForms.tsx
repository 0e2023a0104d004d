import { AiGenerateModal } from './AiGenerateModal';
import { ManualRequestFormModal } from './ManualRequestFormModal';

/** What a form is opened for: a new request, unless it is given one to change. */
export interface RequestTask {
  isAi: boolean;
  requestId?: string;
}

interface Props {
  /** Its form is open while there is one. */
  task: RequestTask | undefined;
  onClose: () => void;
}

/** A plan is written by hand or generated, and each has a form of its own. */
export const RequestForms = ({ task, onClose }: Props) => (
  <>
    <ManualRequestFormModal task={task?.isAi === false ? task : undefined} onClose={onClose} />
    <AiGenerateModal task={task?.isAi ? task : undefined} onClose={onClose} />
  </>
);
