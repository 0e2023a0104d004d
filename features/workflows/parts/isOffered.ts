import type { Workflow } from '../records/workflow';

/** A request without its template's id would go nowhere. */
export const isOffered = ({ isActive, noId }: Workflow): boolean => isActive && !noId;
