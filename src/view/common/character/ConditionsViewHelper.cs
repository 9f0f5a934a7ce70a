/*
 * Spreads the conditions of a rule set over a given list of ConditionView objects, hiding those
 * left over, and fills the header if there is one.
 */
namespace KestroGames.Varnquist.View.Components;

public static class ConditionsViewHelper
{
    /// <summary>Lists what a rule set asks for.</summary>
    public static void ShowConditions(IReadOnlyList<ConditionView> conditionsView, Ruleset ruleset, LocaText? header)
    {
        // No views are added: with five conditions and three views, the first three are shown and
        // the rest are just logged.
        if (ruleset.Conditions.Count > conditionsView.Count) Log.Warning($"Not enough {nameof(ConditionView)} available to show all conditions");
        for (int i = 0; i < conditionsView.Count; i++)
        {
            bool isUsed = i < ruleset.Conditions.Count;
            conditionsView[i].Object.Active = isUsed;
            if (isUsed) conditionsView[i].UpdateCondition(ruleset.Conditions[i]);
        }
        if (header == null) return;
        header.Object.Active = ruleset.HeaderCondition != null;
        if (ruleset.HeaderCondition != null) header.Text = ConditionLocaHelper.LocalizeConditionHeader(ruleset.HeaderCondition);
    }
}
