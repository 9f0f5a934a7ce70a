namespace KestroGames.Varnquist.Models;

public static class QuestGiverHelper
{
    public static readonly IReadOnlyList<QuestGiverType> QuestGivers = Enum.GetValues<QuestGiverType>();

    /// <summary>The name that the quest giver's content has.</summary>
    public static string ToBundleString(this QuestGiverType type) => type.ToString().ToLowerInvariant();
}
