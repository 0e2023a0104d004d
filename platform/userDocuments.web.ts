/** Documents about whoever is signed in: they go with the tab's token, since another tab may have another user. */
export {
  deleteSecret as deleteUserDocument,
  getSecret as readUserDocument,
  setSecret as writeUserDocument,
} from './secureStore';
