import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { PagePanel } from './PagePanel'
import { PagePictures, type PictureOptions } from './PagePictures'
import { usePageLoad, type PageLoadOptions } from './usePageLoad'

export interface FlipbookPageProps extends PageLoadOptions, PictureOptions {
  width: number
  height: number
}

/** One page, or two side by side. Another picture makes another page of it: nothing of the last one's state stays. */
export const FlipbookPage = memo(function FlipbookPage(props: FlipbookPageProps) {
  const { id, url, urlRight = '' } = props.pageData
  return <LoadingPage key={`${id}:${url}:${urlRight}`} {...props} />
})

function LoadingPage({ width, height, imageCachePolicy, findPicture, ...options }: FlipbookPageProps) {
  const { pageData, index } = options
  const load = usePageLoad(options)
  return (
    <View style={[styles.page, { width, height }]}>
      {pageData.url !== '' && <PagePictures page={pageData} {...{ index, load, imageCachePolicy, findPicture }} />}
      <PagePanel load={load} index={index} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { overflow: 'hidden', backgroundColor: colors.white } })
