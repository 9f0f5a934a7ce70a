/*
 * Base of the two reward dialogs, which differ here only by IsDaily: it picks the kinds of chests,
 * the request and whether items are counted. Opening lays out titles, chests and loot unseen and
 * sends the request. A successful answer fills the loot view and starts one sequence of titles,
 * chests and loot; any other closes the dialog.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Has chests opened as soon as it shows. The purse learns of their loot when it closes.</summary>
public abstract class AWbRewardDialog : AVQScreen<NullScreenProperties>
{
    const double TitlesAt = 0.1, TitleSeconds = 0.2, ChestsAt = 0.7;
    const float TitleScale = 1.25f;

    [Bound] List<LocaText> titleLabels = [];
    [Bound] List<WbDailyRewardChestView> chestViews = [];
    [Bound] WbRewardLootView lootView = null!;

    /// <summary>Of this opening; the answer to an earlier one is not shown.</summary>
    ARequest? request;

    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetWorldBossChestSprites(), WbChestConfig.ContentIdentifier];

    protected abstract bool IsDaily { get; }

    public override void OnOpenScreen()
    {
        Hold("resources");
        // Pairs by position, so the order of the views in the scene must match that of the chests.
        foreach (var (view, chest) in chestViews.Zip(IsDaily ? WbChest.OfBosses : [WbChest.Fight]))
        {
            long count = chest.Count(GameModel.WorldBoss);
            // Daily kinds of which there are none are hidden; the fight chest shows at any count.
            view.Object.Active = count > 0 || !IsDaily;
            view.Setup(chest, count);
        }
        foreach (var title in titleLabels)
        {
            title.SetAlpha(0);
            title.Rect.LocalScale = new(TitleScale);
        }
        lootView.Setup([], items: 0);
        var opening = request = new WorldBossOpenChestRequest(IsDaily);
        opening.Ended = response =>
        {
            // Closing sets the field to null and reopening replaces it, so a late answer no longer
            // matches.
            if (opening == request) OnOpenChestResponse(response);
        };
        opening.Execute();
    }

    public override void OnCloseScreen()
    {
        request = null;
        Tween.KillAll(this);
    }

    /// <summary>Without a success the model still holds the loot of the last time.</summary>
    void OnOpenChestResponse(Response? response)
    {
        if (response is not { Success: true })
        {
            CloseDialog();
            return;
        }
        lootView.Setup(GameModel.WorldBoss.Rewards, IsDaily ? GameModel.WorldBoss.ItemRewards.Amount : 0);
        var sequence = new Sequence().SetTarget(this);
        foreach (var title in titleLabels)
        {
            sequence.Insert(TitlesAt, title.AlphaTo(1, TitleSeconds));
            sequence.Insert(TitlesAt + TitleSeconds, title.Rect.ScaleTo(1, TitleSeconds).SetEase(Ease.InOutSine));
        }
        double start = ChestsAt;
        // Each view returns when the next may begin. With 0.88 seconds a chest, three start at
        // 0.7, 1.58 and 2.46.
        foreach (var view in chestViews.Where(view => view.Object.Active)) start = view.InsertOpening(sequence, start);
        sequence.Append(lootView.FadeIn());
    }
}
