/*
 * Switches between a closed, shaking chest and an open one with its reward, and plays the reveal
 * between them. Show puts everything straight into its final state; Reveal calls Show first and
 * then starts routines that take parts of it back and animate them to the same end. Close stops
 * those routines and resets what they changed, and Show begins with it, so one item can follow
 * another at any time. Open or closed is not stored apart but read from the opened image.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The chest at the end of a run. It trembles until it is opened, and a legendary item rises from it.</summary>
public sealed class LegendaryChest : Component
{
    const float RiseSeconds = 1.2f, BannerDelay = 1, BannerSeconds = 1.5f, ToolTipDelay = 1, GlowDelay = 0.5f, GlowSeconds = 2;
    const float JingleDelay = 1, JingleVolume = 0.5f, StarSpread = 5, StarLead = 0.1f;
    const int Stars = 20;

    static readonly Vector2 starGravity = new(0.85f, 5);

    [Bound] CanvasGroup backgroundGlow = null!;
    [Bound] Image chestClosedImage = null!;
    [Bound] Image chestOpenedImage = null!;
    [Bound] RectTransform particleSpawnChestOpen = null!;
    [Bound] RectTransform particleSpawnShowLegendary = null!;
    [Bound] RectTransform reward = null!;
    [Bound] Image rewardItemImage = null!;
    [Bound] RectTransform banner = null!;
    [Bound] KestroText itemText = null!;

    public bool IsOpen => chestOpenedImage.Object.Active;

    ToolTip RewardItemToolTip => rewardItemImage.Get<ToolTip>()!;

    /// <summary>The large picture of a legendary item. Only weapons and shields differ by class.</summary>
    public static ContentIdentifier GetLegendaryRewardID(Item item)
    {
        // Weapons and shields use their whole identifier, other items only type and index: type
        // number 5 with index 12 gives itm5_12. The same key names both the path and the sprite.
        string key = item.Type is ItemType.Weapon or ItemType.Shield ? item.Identifier.ToString() : $"itm{(int)item.Type}_{item.Identifier.Index}";
        return new(typeof(Sprite), $"items/legendarieshuge/{key}", key);
    }

    public void SetSprites(DotWinSprites sprites) => (chestClosedImage.Sprite, chestOpenedImage.Sprite) = (sprites.ChestClosed, sprites.ChestOpened);

    public void Close()
    {
        // Routines must stop before the reset, or a reveal still running would go on moving the
        // reward and fading the glow.
        StopRoutines();
        ChestEffects.Reset();
        // FadeGlow leaves the glow at 0, so it is made visible again for the next reveal.
        backgroundGlow.Alpha = 1;
        rewardItemImage.Sprite = null;
        ShowOpen(false);
    }

    /// <summary>Shows an item as it stands at the end of its reveal.</summary>
    public void Show(GameModel model, Item item)
    {
        Close();
        rewardItemImage.Sprite = ContentManager.GetContent<Sprite>(GetLegendaryRewardID(item));
        itemText.Text = LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(item.Identifier), LocaSettings.FirstPart);
        ItemToolTipHelper.SetRewardToolTip(RewardItemToolTip, model, item);
        banner.LocalScale = Vector3.One;
        // A share of 1 puts the reward at its full size and highest point, where the animation
        // ends too.
        PlaceReward(1);
        ShowOpen(true);
    }

    public void Reveal(GameModel model, Item item)
    {
        // Show sets picture, name and tooltip and stops any earlier reveal. The routines have to
        // start after it, since its Close would stop them.
        Show(model, item);
        if (ChestEffects.GetRumbleSound() is { } rumble) SoundPlayer.Stop(rumble);
        DotSounds.Play("map/legendary_open", restart: true);
        Run(Stepper.Over(RiseSeconds, PlaceReward));
        Run(UnrollBanner());
        Run(FadeGlow());
        Run(Burst(particleSpawnChestOpen, delay: 0, slowest: 1, fastest: 10));
        // Starts when the reward has finished rising. The negative lower speed lets some stars
        // fall from the item, while those from the chest all start upward.
        Run(Burst(particleSpawnShowLegendary, RiseSeconds, slowest: -3, fastest: 6));
        Run(PlayJingle(model.Dungeons.DungeonType));
    }

    protected override void OnUpdate() => ChestEffects.ClosedChestShake(chestClosedImage, ChestEffects.GetRumbleSound());

    void ShowOpen(bool open)
    {
        chestClosedImage.Object.Active = !open;
        chestOpenedImage.Object.Active = reward.Object.Active = banner.Object.Active = open;
    }

    /// <param name="share">0 is in the chest, 1 high above it.</param>
    void PlaceReward(float share)
    {
        // Rises fast and then slows down: half of the time gives 1 - 0.5³ = 0.875 of the way. Size
        // and position use the same value, so the item grows as it climbs.
        float risen = 1 - MathF.Pow(1 - share, 3);
        reward.LocalScale = new(risen, risen, 1);
        reward.AnchoredPosition = Vector2.Lerp(particleSpawnChestOpen.AnchoredPosition, particleSpawnShowLegendary.AnchoredPosition, risen);
    }

    IEnumerable<Wait> UnrollBanner()
    {
        // Show has already made the banner visible, so it is hidden again until its delay is over.
        // The tooltip comes back after 1 + 1.5 + 1 = 3.5 seconds, when the banner has unrolled.
        banner.Object.Active = RewardItemToolTip.Enabled = false;
        yield return Wait.Seconds(BannerDelay);
        banner.Object.Active = true;
        yield return Wait.For(Run(PopIn.Of(banner, BannerSeconds)));
        yield return Wait.Seconds(ToolTipDelay);
        RewardItemToolTip.Enabled = true;
    }

    IEnumerable<Wait> FadeGlow()
    {
        yield return Wait.Seconds(GlowDelay);
        // The fade runs as a routine of its own from 0.5 to 2.5 seconds after the reveal began.
        Run(Stepper.Over(GlowSeconds, share => backgroundGlow.Alpha = 1 - share));
    }

    /// <summary>A star a frame, each with an upward speed between the two.</summary>
    static IEnumerable<Wait> Burst(RectTransform spawn, float delay, float slowest, float fastest)
    {
        yield return Wait.Seconds(delay);
        for (int i = 0; i < Stars; i++)
        {
            var velocity = new Vector2(Rand.Shared.Range(-StarSpread, StarSpread), Rand.Shared.Range(slowest, fastest));
            // No star may come back; its frame is then waited out all the same, so a burst lasts
            // 20 frames.
            if (UIParticleManager.SpawnStar(spawn, spawn.Position, velocity, StarLead) is { } star)
            {
                star.Gravity = true;
                star.GravityFactors = starGravity;
            }
            yield return Wait.Frame;
        }
    }

    static IEnumerable<Wait> PlayJingle(IADungeonType theme)
    {
        yield return Wait.Seconds(JingleDelay);
        SoundPlayer.LoadAndPlay(DotSounds.GetLegendaryJingle(theme), volume: JingleVolume, singleInstance: true, restartExisting: true);
    }
}
