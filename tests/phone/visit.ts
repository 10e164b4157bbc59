// Tables of features that are being built still come this way.
export { visit } from '../visits/visit';
