import type { ImageProps } from 'expo-image'
import type { UserType } from '@/domain/entities/usuario'

const AVATARS: Record<UserType, ImageProps['source']> = {
  registrado: require('../../../../assets/avatares/aguilaRegistrado.jpg'),
  anonimo: require('../../../../assets/avatares/aguilaAnonimo.png'),
}

export const normalizeUserType = (userType?: string): UserType =>
  userType?.toLowerCase() === 'registrado' ? 'registrado' : 'anonimo'

export const getAvatarByUserType = (userType?: string) => AVATARS[normalizeUserType(userType)]
