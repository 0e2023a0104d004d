/** Documents about whoever is signed in. */
export {
  deleteDocument as deleteUserDocument,
  readDocument as readUserDocument,
  writeDocument as writeUserDocument,
} from './documents';
