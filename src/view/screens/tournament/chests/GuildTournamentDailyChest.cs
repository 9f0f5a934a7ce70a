/*
 * Shows one kind of daily chest: picture, material, count and tooltip, all set by Setup. ShowAll
 * gives a list of chests their types by position and hides those with a count of 0, while Setup
 * alone leaves visibility as it is and only shows an empty kind as inactive. OnUpdate moves the
 * stars.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The daily chests of one kind, with their number. They sparkle while there are any.</summary>
public sealed class GuildTournamentDailyChest : Component
{
    static readonly string[] chestTypes = ["gold", "fortress", "blacksmith"];

    [Bound] Image chestImage = null!;
    [Bound] List<SceneObject> shine = [];
    [Bound] List<Image> stars = [];
    [Bound] KestroText countText = null!;

    /// <summary>
    /// Clamped to the known kinds: 5 gives gt_chest_blacksmith, -1 gives gt_chest_gold.
    /// </summary>
    public static string GetNameLocaKey(int type) => "gt_chest_" + chestTypes[Math.Clamp(type, 0, chestTypes.Length - 1)];

    /// <summary>Shows those kinds of which a reward holds any.</summary>
    public static void ShowAll(IEnumerable<GuildTournamentDailyChest> chests, GuildTournamentDailyReward reward)
    {
        foreach (var (type, chest) in chests.Index())
        {
            chest.Object.Active = reward.GetChestCount(type) > 0;
            chest.Setup(type, reward.GetChestCount(type));
        }
    }

    public void Setup(int type, long claimableCount)
    {
        chestImage.Sprite = GTDailyRewardSprites.Loaded.GetDailyRewardSprite(type);
        chestImage.Material = claimableCount > 0 ? MaterialProvider.Glint : MaterialProvider.InactiveBlue;
        foreach (var part in shine) part.Active = claimableCount > 0;
        countText.Text = claimableCount.ToNumberString();
        // The claimable count is fixed here, but the collected one is read when the tooltip asks.
        chestImage.Get<ToolTip>()!.GetText = () => GetTooltip(type, claimableCount);
    }

    static string GetTooltip(int type, long claimableCount)
    {
        var tournament = GameModelManager.CurrentGameModel.GuildTournament;
        string key = GetNameLocaKey(type);
        string collected = tournament.GetCollectedChestCounts(tournament.ClaimedDailyRewardLevel, type).ToNumberString();
        return $"{LocaProvider.Localize(key).MakeWhite()}<br>{LocaProvider.Localize(key + "_content")}<br><br>"
            + LocaProvider.Localize("gt_chest_status", collected, claimableCount.ToNumberString());
    }

    protected override void OnUpdate()
    {
        // Setup switches the whole list together, so the first part speaks for the rest; the list
        // needs at least one.
        if (shine[0].Active) stars.AnimateStars(Time.Wave);
    }
}
