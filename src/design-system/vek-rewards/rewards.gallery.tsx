import type { RatedReward, RewardStatus } from '@/engine/utils/records'
import { DrawingExample, Example, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { getUserRewardRedeemCode } from '@/utils/redeemedRewards'
import { truncate } from '@/utils/text'
import { CoinIcon } from './CoinIcon'
import { MyRewardCard } from './MyRewardCard'
import { RedeemConfirmView } from './redeem/RedeemConfirmView'
import { RedeemBox } from './redeem/RedeemModal'
import { RedeemUnavailableView } from './redeem/RedeemUnavailableView'
import { VoucherView, type VoucherServices } from './redeem/VoucherView'
import { RewardCard } from './RewardCard'

const ignore = async () => undefined

const reward = {
  _id: 'shoes',
  brand: 'Northwind',
  title: '15 € off running shoes',
  value: 100,
  legals: 'One code for each order.',
  imgLogo: samplePicture('northwind'),
  redeemedCode: 'NORTH-1003-XL',
}

const statuses: [RewardStatus['label'], string][] = [
  ['AVAILABLE', 'rewards.status.available'],
  ['NOT_ENOUGH_POINTS', 'rewards.status.notEnoughPoints'],
  ['OUT_OF_STOCK', 'rewards.status.outOfStock'],
  ['OLD', 'rewards.status.outOfStock'],
  ['REDEEMED', 'rewards.status.redeemed'],
  ['SOON', 'rewards.status.soon'],
]

const tiles = statuses.map(([label, keyList]): RatedReward => ({
  ...reward,
  status: { label, keyList, keyDetail: keyList, disabled: false },
}))

const services: VoucherServices = {
  getUserRewardRedeemCode,
  mixpanelEvent: '',
  mixpanelParam: '',
  mixpanelService: { track: ignore },
  openInAppBrowser: ignore,
}

const views = {
  RedeemConfirmView: (
    <RedeemConfirmView onConfirm={ignore} onRequestClose={ignore} reward={reward} />
  ),
  VoucherView: (
    <VoucherView {...services} code={reward.redeemedCode} onRequestClose={ignore} reward={reward} />
  ),
  RedeemUnavailableView: <RedeemUnavailableView onRequestClose={ignore} />,
}

export const sections: GallerySection[] = [
  {
    name: 'Rewards',
    render: () => (
      <Shelf>
        <DrawingExample name="CoinIcon">
          <CoinIcon />
        </DrawingExample>
        {tiles.map(tile => (
          <Example key={tile.status.label} name={`RewardCard ${tile.status.label}`} width={160}>
            <RewardCard appLanguage="en" reward={tile} />
          </Example>
        ))}
        {[false, true].map(pdf => (
          <Example key={String(pdf)} name={pdf ? 'MyRewardCard, PDF' : 'MyRewardCard'} width={340}>
            <MyRewardCard
              {...services}
              redeem={ignore}
              reward={{ ...reward, pdf }}
              truncate={truncate}
            />
          </Example>
        ))}
        {Object.entries(views).map(([name, view]) => (
          <Example key={name} ground="#00000066" name={name} width={340}>
            <RedeemBox reward={reward}>{view}</RedeemBox>
          </Example>
        ))}
      </Shelf>
    ),
  },
]
