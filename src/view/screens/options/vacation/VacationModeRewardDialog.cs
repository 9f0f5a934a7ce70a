/*
 * Plays one sequence in which a closed chest leaps up, lands, opens and lets the rewards fade in
 * one by one. OnOpenScreen fills the grid from the model, gets the chest's part from OpenChest and
 * inserts a fade for each reward into the same sequence. OnUpdate moves the sparkles while the
 * sequence has their group switched on. Closing clears the rewards in the model.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A chest jumps open and shows what the holiday has brought.</summary>
public sealed class VacationModeRewardDialog : AVQScreen<NullScreenProperties>
{
    /// <summary>
    /// Seconds from the start of the sequence, pauses and fades aside. The entry with index 2
    /// begins at 1.3 + 2 * 0.1 = 1.5 and is fully seen at 1.7.
    /// </summary>
    const double OpensAt = 1, RewardsAt = 1.3, RewardPause = 0.1, RewardFade = 0.2, SparklesEndAt = 1.45;

    /// <summary>Heights of the chest, counted from where it comes to rest.</summary>
    const float StartY = -120, TopY = 50, LandingY = -40;

    static readonly Vector3 squashed = new(1.1f, 0.8f, 1);

    [Bound] Image chestImage = null!;
    [Bound] RewardGrid rewardGrid = null!;
    [Bound] SceneObject sparkleGroup = null!;
    [Bound] List<Image> sparkles = [];

    public override ScreenType Type => ScreenType.VacationModeReward;
    public override ContentIdentifier[] PreloadList => [ContentManager.IdentifierHelper(typeof(VacationModeSprites))];

    static VacationModeSprites? Sprites => ContentManager.GetContent<VacationModeSprites>();

    public override void OnOpenScreen()
    {
        // Copied into an array, so clearing the model's rewards on closing does not touch this
        // list.
        Reward[] rewards = [.. GameModel.VacationMode.Rewards.Select(reward => new Reward(reward.Key, reward.Value))];
        rewardGrid.TooltipSetAction = (toolTip, reward) =>
        {
            RewardHelper.GetRewardTooltip(GameModel, reward.Type, reward.Amount, out string text, RewardBoni.None);
            toolTip.GetText = () => text;
        };
        rewardGrid.ShowRewards(rewards);
        var show = OpenChest();
        // Limited to the rewards, as the grid may hold more entries than are filled.
        foreach (var (index, entry) in rewardGrid.RewardEntries.Take(rewards.Length).Index())
        {
            var group = entry.Get<CanvasGroup>() ?? entry.Object.Add<CanvasGroup>();
            // Hidden at once, because the fade starts only later and the entry would be seen until
            // then.
            group.Alpha = 0;
            show.Insert(RewardsAt + RewardPause * index, group.AlphaTo(1, RewardFade).SetEase(Ease.InOutSine));
        }
        // Otherwise the callbacks could still play the sound or change pictures on a hidden
        // screen.
        OnHiding(() => show.Kill());
    }

    public override void OnCloseScreen() => GameModel.VacationMode.Rewards.Clear();

    protected override void OnReturn() => OnCloseClicked();

    protected override void OnUpdate()
    {
        HandleInput();
        if (sparkleGroup.Active) sparkles.AnimateStars(Time.RealWave);
    }

    /// <summary>
    /// The chest rises from -120 to 50 by 0.55, falls to -40 by 0.85, opens at 1 and settles at 0
    /// by 1.15. The starting state is set first, so a second opening does not begin with an open
    /// chest.
    /// </summary>
    Sequence OpenChest()
    {
        var chest = chestImage.Rect;
        chestImage.Sprite = Sprites?.VacationClosedChest;
        sparkleGroup.Active = false;
        chest.AnchoredPosition = new(0, StartY);
        chest.LocalScale = Vector3.One;
        chestImage.SetAlpha(0);
        return new Sequence().SetTarget(this)
            .Insert(0.1, chestImage.AlphaTo(1, 0.12)).Insert(0.1, Move(TopY, 0.45))
            .Insert(0.55, Scale(squashed, 0.075))
            .Insert(0.7, Scale(Vector3.One, 0.15)).Insert(0.7, Move(LandingY, 0.15))
            .Insert(0.85, Scale(squashed, 0.15)).Call(0.85, () => SoundPlayer.LoadAndPlay("sounds/expeditions/chest_open", restartExisting: true))
            .Call(OpensAt, () => (chestImage.Sprite, sparkleGroup.Active) = (Sprites?.VacationOpenChest, true))
            .Insert(OpensAt, Scale(Vector3.One, 0.3)).Insert(OpensAt, Move(0, 0.15))
            .Call(SparklesEndAt, () => sparkleGroup.Active = false);

        Tween Move(float y, double seconds) => chest.MoveAnchoredTo(new(0, y), seconds).SetEase(Ease.InOutQuad);
        Tween Scale(Vector3 scale, double seconds) => chest.ScaleTo(scale, seconds).SetEase(Ease.InOutQuad);
    }
}
