namespace KestroGames.Varnquist.View.Components;

/// <summary>One figure on a guild's charter.</summary>
public sealed class GuildSeal : Component
{
    [Bound] KestroText amountText = null!;

    /// <summary>The text ID of its tool tip.</summary>
    public string Hint
    {
        get => Get<ToolTip>()!.ToolTipTextID;
        set => Get<ToolTip>()!.ToolTipTextID = value;
    }

    public void Show(long amount, params string[] hintValues)
    {
        amountText.Text = amount.ToNumberString();
        Get<ToolTip>()!.GetValues = () => [.. hintValues.Select(value => value.ApplyTooltipStylePlain4())];
    }
}
