/*
 * Adds the points left and the day's maximum to the tab, renewed on each Refresh before the active
 * service updates itself.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Dismantling and the recovery of gems, with the count of today's dismantle points.</summary>
public sealed class BlacksmithRecoveryTab : ABlacksmithTab
{
    [Bound] KestroText dismantlePoints = null!;

    protected override void ShowOwnParts(GameModel model)
    {
        var colors = ColorProvider.FontColors;
        long left = model.Blacksmith.SmithSpendCountToday;
        int most = Blacksmith.GetMaxDailyDismantle(model);
        // With a maximum of 5, a count of 5 or more has the default colour, 1 to 4 white and 0
        // red.
        var leftColor = left >= most ? colors.Default : left > 0 ? Color.White : colors.Red;
        var mostColor = model.Tavern.IsBlacksmithEvent ? SpecialEventProvider.GetSubEventColor(SpecialSubEvent.Blacksmith) : colors.Default;
        dismantlePoints.Text = $"{left.ToNumberString().Colorize(leftColor)}/{most.ToNumberString().Colorize(mostColor)}{TextIcons.IconDismantlePointsSmall}";
    }
}
