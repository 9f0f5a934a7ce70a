namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>The character's achievements.</summary>
public sealed class Achievements(GameModel root) : AModel<GameModel>(root)
{
    public const int AttributeBonusPerAchievement = 5;

    /// <summary>Whether each is finished, then how far each has come.</summary>
    public long[]? ListOfAchievements { get; set; } // shell

    /// <summary>Ids that the server announced as newly reached.</summary>
    public HashSet<int> NewAchievements { get; set; } = [];

    /// <summary>Ids whose announcement the player has seen.</summary>
    public HashSet<int> DisplayedUnlock { get; set; } = [];

    public int Completed => default; // shell
    public float CompletedPercentage => default; // shell
    public int AttributeBonus => Completed * AttributeBonusPerAchievement;
    public bool IsFinished(AchievementType id) => default; // shell
    public long GetStatus(AchievementType id) => default; // shell
    public long GetMax(AchievementType id) => default; // shell

    public override void ResetModel() { } // shell
}
