/** Addresses with this scheme lead into the client, also from outside. */
export const clientScheme = 'zqschema1638';
