/*
 * Plays the opening of a chest over one timeline and then fades in the rewards one by one. Opening
 * fills the reward grid first, because StartAnimation hides and animates the entries found there.
 * Closing leads to the crossroad with the context AfterChest, which makes that screen go on with
 * the choice it had begun. The tweens are tied to this screen and killed when it closes.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A chest drops in, bounces open and shows what was in it.</summary>
public sealed class ExpeditionsChestScreen : AVQScreen<NullScreenProperties>
{
    /// <summary>
    /// Heights of the chest above its anchor in the order of its path: it drops to TopHeight, falls
    /// on to LowHeight and springs back to RestHeight.
    /// </summary>
    const float StartHeight = 620, TopHeight = 320, LowHeight = 230, RestHeight = 250;
    /// <summary>
    /// Seconds on the timeline: the rewards start at 1.3, 1.4, 1.5 and so on, after the lid has
    /// opened at 1.
    /// </summary>
    const double FirstReward = 1.3, NextReward = 0.1, RewardFade = 0.2;

    static readonly Vector3 squashed = new(1.1f, 0.8f, 1);

    [Bound] Image chestImage = null!;
    [Bound] RewardGrid rewardList = null!;
    [Bound] SceneObject sparkleContainer = null!;
    [Bound] List<Image> sparklesChest = [];

    public override ScreenType Type => ScreenType.ExpeditionsChestDialog;
    public override NavigationSection NavigationSection => NavigationSection.Adventure;
    public override ACommand AfterCloseClickedAction => new OpenExpeditionsCrossroadAction(CrossroadContext.AfterChest);

    static ExpeditionsCrossroadSprites? Sprites => ContentManager.GetContent<ExpeditionsCrossroadSprites>();

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        ExpeditionsViewHelper.ShowRewards(rewardList, GameModel.Expeditions);
        ExpeditionsViewHelper.TryOpenExpeditionsFta(Type, GameModel);
        StartAnimation();
    }

    /// <summary>
    /// Without this the timeline would run on after closing, with its sound and its change of the
    /// sprite.
    /// </summary>
    public override void OnCloseScreen() => Tween.KillAll(this);

    protected override void OnReturn() => OnCloseClicked();

    protected override void OnUpdate()
    {
        base.OnUpdate();
        sparklesChest.AnimateStars(Time.Wave);
    }

    void StartAnimation()
    {
        var chest = chestImage.Rect;
        // Closed chest, full size, start height and no sparkles: an earlier run leaves all of
        // these changed.
        chestImage.Sprite = Sprites?.RewardChest;
        chest.LocalScale = Vector3.One;
        chest.AnchoredPosition = new(0, StartHeight);
        sparkleContainer.Active = false;
        var sequence = new Sequence().SetTarget(this).SetEase(Ease.InOutQuad);
        At(0.1, chestImage.AlphaTo(1, 0.12).From(0), MoveTo(TopHeight, 0.45));
        At(0.55, chest.ScaleTo(squashed, 0.075));
        At(0.7, chest.ScaleTo(1, 0.15), MoveTo(LowHeight, 0.15));
        At(0.85, chest.ScaleTo(squashed, 0.15));
        At(1, chest.ScaleTo(1, 0.3), MoveTo(RestHeight, 0.15));
        // The sparkles show from 1, when OpenLid turns them on, until 1.45.
        sequence.Call(0.85, ExpeditionsSounds.PlayChestSound).Call(1, OpenLid).Call(1.45, () => sparkleContainer.Active = false);
        // Only as many entries as there are rewards take part; the others in the grid are left
        // alone.
        foreach (var (index, entry) in rewardList.RewardEntries.Take(GameModel.Expeditions.Rewards.Length).Index())
        {
            entry.Hide();
            // OfType drops the parts that are null, so an entry without one of them still fades
            // in.
            foreach (var part in new Graphic?[] { entry.Image, entry.AmountText, entry.EventBonusText }.OfType<Graphic>())
                sequence.Insert(FirstReward + index * NextReward, part.AlphaTo(1, RewardFade).SetEase(Ease.InOutSine));
        }

        Tween MoveTo(float height, double seconds) => chest.MoveAnchoredTo(new(0, height), seconds);

        void At(double time, params Tween[] tweens)
        {
            // The same ease is set on each tween, as these are moves of their own within the
            // sequence.
            foreach (var tween in tweens) sequence.Insert(time, tween.SetEase(Ease.InOutQuad));
        }
    }

    void OpenLid() => (chestImage.Sprite, sparkleContainer.Active) = (Sprites?.Chest, true);
}
