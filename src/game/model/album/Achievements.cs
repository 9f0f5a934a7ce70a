/*
 * Keeps the server's achievement list and derives flags, progress, the album book and the
 * attribute bonus from it. Assigning ListOfAchievements drives the rest: the flags in its first
 * half go to ScrapbookHelper and then to the book, whose Found feeds Completed. GetStatus takes
 * progress from other models where they hold it and otherwise from the second half of the list.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>The character's achievements.</summary>
public sealed class Achievements(GameModel root) : AModel<GameModel>(root)
{
    public const int AttributeBonusPerAchievement = 5;

    const int December = 12;
    /// <summary>
    /// Equals the target of DungeonsDarkWanderer, so the clamped status cannot pass it.
    /// </summary>
    const int PortalFloors = 50;
    const int MineLevels = 50;

    /// <summary>
    /// With N achievements, places 0 to N - 1 hold the finished values and N to 2N - 1 the
    /// progress.
    /// </summary>
    long[]? listOfAchievements;

    /// <summary>Whether each is finished, then how far each has come.</summary>
    public long[]? ListOfAchievements
    {
        get => listOfAchievements;
        set
        {
            // Stored first, because AmountOfAchievements reads the property to find where the
            // flags end. Null gives an empty array, so nothing counts as found.
            listOfAchievements = value;
            bool[] found = [.. (value ?? []).Take(this.AmountOfAchievements()).Select(finished => finished > 0)];
            ScrapbookHelper.UpdateFoundItems(ScrapbookEncyclopediaType.Achievements, found);
            ScrapbookVolume.GeneratePages(found);
        }
    }

    public AchievementScrapbookVolume ScrapbookVolume { get; } = new();

    /// <summary>Ids that the server announced as newly reached.</summary>
    public HashSet<int> NewAchievements { get; set; } = [];

    /// <summary>Ids whose announcement the player has seen.</summary>
    public HashSet<int> DisplayedUnlock { get; set; } = [];

    public int Completed => ScrapbookVolume.Found;
    /// <summary>
    /// The cast comes before the division, which would otherwise drop the fraction: 21 of 105 gives
    /// 20.
    /// </summary>
    public float CompletedPercentage => (float)Completed / this.AmountOfAchievements() * 100;
    public int AttributeBonus => Completed * AttributeBonusPerAchievement;
    public bool IsFinished(AchievementType id) => IsKnown(id) && listOfAchievements![id.ToIndex()] > 0;

    /// <summary>How far the character has come.</summary>
    public long GetStatus(AchievementType id)
    {
        // Also keeps the list from being read while it is null.
        if (!IsKnown(id)) return 0;
        if (AchievementTables.Dungeons.TryGetValue(id, out var place))
        {
            var progress = place.IsShadow ? Root.Dungeons.DungeonProgressShadow : Root.Dungeons.DungeonProgressLight;
            // Negative progress and a missing dungeon both show as 0.
            return Math.Max(0, progress.GetValueOrDefault(place.Dungeon));
        }
        return id switch
        {
            AchievementType.DungeonsDarkWanderer => Math.Clamp(Root.Dungeons.PortalLevel, 0, PortalFloors),
            AchievementType.UnderworldDeepMiningMaster => MinesDug(),
            AchievementType.DoorOpener => Root.Server.EstimatedServerDateTime.Month == December ? Math.Max(0, (int)Root.DailyLogin.Bonus) : 0,
            AchievementType.LivingLegend => Root.Scrapbooks.LegendaryFound,
            AchievementType.Attributes100Timer or AchievementType.AttributesAThousandPointsPlan or AchievementType.AttributesTenGrand =>
                Root.Players.Own.Stats.GetHighestAttribute(),
            _ => listOfAchievements!.ElementAtOrDefault(this.AmountOfAchievements() + id.ToIndex()),
        };
    }

    public long GetMax(AchievementType id) => AchievementTables.GetTarget(id);

    /// <summary>
    /// The upper bound keeps IsFinished inside the first half.
    /// </summary>
    bool IsKnown(AchievementType id) => listOfAchievements != null && id >= AchievementType.Globetrotter && id.ToIndex() < this.AmountOfAchievements();

    int MinesDug()
    {
        // Each mine adds at most 50 and the target is 100, so both are needed: gem mine 50 and
        // gold pit 30 give 80. Without the underworld only the gem mine counts.
        bool hasUnderworld = Restrictions.HasUnderworld(Root);
        if (!hasUnderworld && !Restrictions.CanBuildFortress(Root)) return 0;
        int gems = Math.Min(MineLevels, Root.Fortresses.Own.GetBuildingLevel(BuildingType.GemMine));
        return hasUnderworld ? gems + Math.Min(MineLevels, Root.Underworld.GetBuildingLevel(UnderworldBuildingType.GoldPit)) : gems;
    }

    public override void ResetModel()
    {
        // Goes through the setter, so the flags and pages are emptied too.
        ListOfAchievements = null;
        NewAchievements.Clear();
        DisplayedUnlock.Clear();
    }
}
