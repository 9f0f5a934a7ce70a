namespace KestroGames.Varnquist.Models;

/// <summary>Makes the standard conditions.</summary>
public static class ConditionHelper
{
    public static ConditionData GetLevelCondition(int level) => new(() => Restrictions.HasLevel(GameModelManager.CurrentGameModel, level), ConditionType.Level); // shell
}
