import type { Service } from './context'

/** World Cup service, with its flags and crests. */
export const mundial: Service = () => {}
