/** The user type as analytics parameters carry it. */
export const parseGA4UserType = (userType?: string | null) => (userType === 'registrado' ? 'registrado' : 'anonimo')
