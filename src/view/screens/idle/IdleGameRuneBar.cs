/*
 * Shows a rune total as number, bar and tooltip, all set by the one property RunesAmount, which
 * IdleGameScreen assigns whenever it redraws the ledger.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The runes. The bar fills evenly up to the first thousand, then begins anew and counts their digits.</summary>
public sealed class IdleGameRuneBar : Component
{
    [Bound] KestroText runeText = null!;
    [Bound] Image progressBar = null!;
    [Bound] ToolTip tooltip = null!;

    public Sprite? StartBarImage { get; set; }
    public Sprite? EndgameBarImage { get; set; }

    public double RunesAmount
    {
        set
        {
            bool isAboveStartThreshold = value >= ArenaManager.EnchantmentStartThreshold;
            tooltip.ToolTipTextID = isAboveStartThreshold ? "idle_game_rune_info_goal" : "idle_game_rune_info_start";
            runeText.Text = ResourceLocaHelper.LocalizeHugeNumber(value);
            progressBar.Sprite = value >= ArenaManager.EndgameThreshold ? EndgameBarImage : StartBarImage;
            // Above the start threshold the share is the logarithm to the base of the greatest
            // amount: the square root of that amount fills half the bar, and each tenfold adds the
            // same width.
            progressBar.FillAmount =
                (float)(isAboveStartThreshold ? Math.Log(value, ArenaManager.RunesAbsoluteMax) : value / ArenaManager.EnchantmentStartThreshold);
        }
    }
}
