/*
 * Shows a condition as a localized text whose colour and tick tell its state. The colours are
 * static and thus shared by all views, and a changed colour reaches a view at its next
 * UpdateCondition.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One condition, ticked off when it holds.</summary>
public sealed class ConditionView : Component
{
    [Bound] KestroText text = null!;
    [Bound] Image checkMark = null!;

    public static Color FulfilledColor { get; set; } = ColorProvider.FontColors.Default;
    public static Color UnfulfilledColor { get; set; } = ColorProvider.FontColors.Description;
    public static Color BlockedByPrerequisiteColor { get; set; } = ColorProvider.FontColors.DisabledDark;

    public KestroText Text => text;

    public void UpdateCondition(ConditionData conditionData)
    {
        // An open prerequisite outweighs Fulfilled: such a condition gets the blocked colour and
        // no tick.
        bool isFulfilled = conditionData is { PrerequisiteFulfilled: true, Fulfilled: true };
        text.Text = ConditionLocaHelper.LocalizeCondition(conditionData);
        text.Color = isFulfilled ? FulfilledColor : conditionData.PrerequisiteFulfilled ? UnfulfilledColor : BlockedByPrerequisiteColor;
        checkMark.Enabled = isFulfilled;
    }
}
