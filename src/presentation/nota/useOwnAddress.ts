import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { useEffect } from 'react'
import type { NotaDetail } from '@/domain/entities/notaDetail'
import type { RootRouteParams } from '@/domain/entities/routes'
import { extractUrlPath } from '@/shared/utils/notaUrlPath'

type NotaParams = RootRouteParams['NotaA']

/** Cards know an article by its id. In a browser its address should be the one it has on the website. */
export function useOwnAddress({ id, urlPath }: NotaParams, nota: NotaDetail | null) {
  const navigation = useNavigation<NavigationProp<{ NotaA: NotaParams }>>()
  const ownPath = id && !urlPath && nota?.id === id ? extractUrlPath(nota.url) : null
  useEffect(() => {
    if (ownPath) navigation.setParams({ urlPath: ownPath })
  }, [navigation, ownPath])
}
