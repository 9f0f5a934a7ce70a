/*
 * Shows what an expedition has earned and plays it as one timed sequence. OnOpenScreen first fills
 * rewards, unlocked items and texts, because StartAnimation reads from them which slots are active
 * and where the experience entry lies. The return key and the button both leave through
 * OnOkClicked, and OnCloseScreen stops the animation before the celebrations follow.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The end of an expedition: its stars land on the tavern's sign, and fly on into the experience.</summary>
public sealed class ExpeditionsResultScreen : AExpeditionsScreen<ExpeditionsResultProperties>
{
    const double Beat = 0.2, AfterStars = 0.8;

    [Bound] Image rays = null!;
    [Bound] ExpeditionStars stars = null!;
    [Bound] LocaText title = null!;
    [Bound] LocaText description = null!;
    [Bound] KestroText scoreText = null!;
    [Bound] SceneObject unlockContainer = null!;
    [Bound] List<RewardItemUI> unlockItems = [];
    [Bound] RewardGrid rewardList = null!;
    [Bound] List<Image> sparkles = [];
    [Bound] CanvasGroup textFadeGroup = null!;
    [Bound] CanvasGroup ressourceGroup = null!;

    public override ScreenType Type => ScreenType.ExpeditionsResult;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        // Ends leftovers of an earlier showing without their callbacks, before the new values are
        // set.
        Tween.CompleteAll(this, withCallbacks: false);
        ExpeditionsViewHelper.ShowRewards(rewardList, Expeditions);
        // OfType also drops nulls, so an unlock that yields no item takes up no slot.
        Item[] items = [.. Expeditions.RewardUnlocks.Select(ItemHelper.ToItem).OfType<Item>()];
        unlockContainer.Active = items.Length > 0;
        // Slots beyond the last item receive null; items beyond the last slot are not shown.
        foreach (var (index, slot) in unlockItems.Index()) slot.SetItem(GameModel, items.ElementAtOrDefault(index));
        title.TextID = ExpeditionsLocaHelper.GetEndResultTitleID(Expeditions.Stars);
        description.TextID = ExpeditionsLocaHelper.GetEndResultTextID(Expeditions.Stars);
        ExpeditionsViewHelper.SetScore(scoreText, Expeditions.Score);
        StartAnimation();
    }

    void StartAnimation()
    {
        var sequence = new Sequence().SetTarget(this)
            .Insert(0, rays.Rect.ScaleTo(1, 1).From(new(0.6f)).SetEase(Ease.OutSine))
            .Insert(0, rays.Rect.TurnTo(Vector3.Zero, 1).From(new(0, 0, 70)).SetEase(Ease.OutSine))
            .Insert(0, stars.Land(Expeditions.Stars));
        // The texts wait for the stars: three stars give 3 * 0.2 + 0.8 = 1.4 seconds, none give
        // 0.8.
        double time = Expeditions.Stars * Beat + AfterStars;
        sequence.Insert(time, textFadeGroup.AlphaTo(1, Beat).From(0)).Insert(time, title.Rect.ScaleTo(1, Beat).From(new(1.2f)).SetEase(Ease.InOutSine));
        // With three stars and no unlocks the resources fade in at 1.6. With one unlock its slot
        // grows from 1.5 to 1.6, and the resources come at 1.6 as well; each further slot delays
        // them by 0.1.
        time += unlockContainer.Active ? Beat / 2 : Beat;
        foreach (var slot in unlockItems.Where(slot => slot.Object.Active))
        {
            sequence.Insert(time, slot.Rect.ScaleTo(1, Beat / 2).From(Vector3.Zero).SetEase(Ease.InExpo));
            time += Beat / 2;
            // The punch lasts 0.2 seconds but time moves on by only 0.1 per slot, so the next slot
            // already grows while this one still shakes.
            sequence.Insert(time, slot.Rect.PunchScale(new(0.7f), Beat, vibrato: 8));
        }
        sequence.Insert(time, ressourceGroup.AlphaTo(1, Beat).From(0));
        // The same index is used for the list of rewards and for the grid, so ShowRewards must
        // keep their order.
        int experience = Array.FindIndex(Expeditions.Rewards, reward => reward.Type == RewardType.XP);
        // Without an experience reward the stars have no goal, and without stars nothing can fly;
        // the sequence then ends with the resources.
        if (experience < 0 || Expeditions.Stars == 0) return;
        sequence.Insert(time + Beat, stars.FlyInto(rewardList.GetRewardEntry(experience), Expeditions.Rewards[experience].Amount, Expeditions.StarXP));
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        sparkles.AnimateStars(Time.Wave);
    }

    protected override void OnReturn() => OnOkClicked();

    public void OnOkClicked() => new EnterExpeditionsAction().Execute();

    public override void OnCloseScreen()
    {
        // Callbacks are left out so that no later step of the sequence is set off while the screen
        // closes.
        Tween.CompleteAll(this, withCallbacks: false);
        Celebrations.AfterResult(GameModel, Properties.ShowLevelUpAfterwards);
    }
}
