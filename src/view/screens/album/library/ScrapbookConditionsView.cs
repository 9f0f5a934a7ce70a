namespace KestroGames.Varnquist.View.Components;

/// <summary>What has to be done before a chapter opens.</summary>
public sealed class ScrapbookConditionsView : Component
{
    [Bound] LocaText conditionHeader = null!;
    [Bound] List<ConditionView> conditionViews = [];

    /// <param name="ruleset">Null hides it.</param>
    public void ShowConditions(Ruleset? ruleset)
    {
        Object.Active = ruleset != null;
        if (ruleset != null) ConditionsViewHelper.ShowConditions(conditionViews, ruleset, conditionHeader);
    }
}
