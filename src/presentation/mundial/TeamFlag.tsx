import { memo, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SvgPicture } from '@/platform/svgPicture'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { colors } from '@/presentation/theme/colors'
import { IMAGE_SIZE, RADIUS } from '@/presentation/theme/layoutTokens'
import { getTeamFlagUrl, MEDIA_ORIGIN, UNDECIDED_TEAM_ID } from '@/shared/config/mundialTeams'
import { getSvgFromCache, loadSvgToCache } from '@/shared/utils/svgFlagCache'

interface TeamFlagProps {
  teamId: number
  size?: number
  accessibilityLabel?: string
}

/** A team's flag; of a team outside the tournament's table, its crest. */
export const TeamFlag = memo(function TeamFlag({
  teamId,
  size = IMAGE_SIZE.flagMd,
  accessibilityLabel,
}: TeamFlagProps) {
  const flagUrl = getTeamFlagUrl(teamId)
  const svg = useSvg(flagUrl)
  const box = { width: size, height: size }

  if (teamId === UNDECIDED_TEAM_ID) {
    return <View style={[styles.undecided, { width: size, height: (size * 2) / 3, marginVertical: size / 6 }]} />
  }

  if (!flagUrl) {
    return (
      <OptimizedImage
        source={`${MEDIA_ORIGIN}/football/teams/${teamId}.png`}
        contentFit="contain"
        recyclingKey={`flag-${teamId}`}
        accessibilityRole="image"
        accessibilityLabel={accessibilityLabel}
        style={box}
      />
    )
  }
  if (!svg) return <View style={box} />
  return <SvgPicture xml={svg} width={size} height={size} label={accessibilityLabel} />
})

function useSvg(url: string | null) {
  const known = url && getSvgFromCache(url)
  const [loaded, setLoaded] = useState<{ url: string; svg: string }>()

  useEffect(() => {
    if (!url || known) return
    let isCurrent = true
    void loadSvgToCache(url).then((svg) => {
      if (isCurrent && svg) setLoaded({ url, svg })
    })
    return () => {
      isCurrent = false
    }
  }, [url, known])

  return known || (loaded?.url === url ? loaded?.svg : null)
}

const styles = StyleSheet.create({ undecided: { borderRadius: RADIUS.sm, backgroundColor: colors.gris08 } })
