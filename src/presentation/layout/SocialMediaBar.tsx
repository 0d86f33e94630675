import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/presentation/atoms/IconButton'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import {
  SvgFacebook,
  SvgInstagram,
  SvgLinkedin,
  SvgTiktok,
  SvgWhatsapp,
  SvgXTwitter,
  SvgYoutube,
} from '@/presentation/icons/socialIcons'
import { SvgIconoTrevandal } from '@/presentation/icons/SvgIconoTrevandal'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'
import { openSocialApp, type SocialNetwork } from './openSocialApp'

const NETWORKS: { id: SocialNetwork; name: string; icon: typeof SvgFacebook }[] = [
  { id: 'whatsapp', name: 'WhatsApp', icon: SvgWhatsapp },
  { id: 'facebook', name: 'Facebook', icon: SvgFacebook },
  { id: 'x', name: 'X', icon: SvgXTwitter },
  { id: 'youtube', name: 'YouTube', icon: SvgYoutube },
  { id: 'instagram', name: 'Instagram', icon: SvgInstagram },
  { id: 'tiktok', name: 'TikTok', icon: SvgTiktok },
  { id: 'linkedin', name: 'LinkedIn', icon: SvgLinkedin },
]

interface SocialMediaBarProps {
  showLogo?: boolean
  /** Another look than that of the place. */
  variant?: string
}

/** The newspaper's accounts on the social networks. */
export function SocialMediaBar({ showLogo = false, variant }: SocialMediaBarProps) {
  const { isDark } = useLook(variant)
  return (
    <View style={styles.bar}>
      {showLogo && (
        <View style={styles.logo}>
          {isDark ? (
            <OptimizedImage
              source={require('../../../assets/images/icon.png')}
              contentFit="contain"
              style={styles.logoPicture}
            />
          ) : (
            <SvgIconoTrevandal width={71} height={71} color={colors.azulTrevandal} />
          )}
        </View>
      )}
      <View style={styles.buttons}>
        {NETWORKS.map(({ id, name, icon }) => (
          <IconButton
            key={id}
            icon={icon}
            iconColor={isDark ? colors.white : undefined}
            accessibilityLabel={`El Trevandal en ${name}`}
            accessibilityRole="link"
            onPress={() => void openSocialApp(id)}
            style={styles.button}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingBottom: 10 },
  logo: {
    width: '100%',
    alignItems: 'center',
    paddingTop: 10,
    paddingBottom: 15,
    borderTopWidth: BORDER_WIDTH.hairline,
    borderTopColor: colors.borderLine,
  },
  logoPicture: { width: 71, height: 71 },
  buttons: { flexDirection: 'row', width: '100%', maxWidth: 480 },
  // Equal shares keep 18 points between the drawings and leave none of the row to miss.
  button: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
})
