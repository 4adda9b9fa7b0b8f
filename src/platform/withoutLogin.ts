/** An address without the name and the password in it, as in "https://user:password@shop.example". */
export const withoutLogin = (address: string): string => address.replace(/^(\w+:\/\/)[^/?#]*@/, '$1');
