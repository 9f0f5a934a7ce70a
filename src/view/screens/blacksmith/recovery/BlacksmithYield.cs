namespace KestroGames.Varnquist.View.Components;

/// <summary>The metal and arcane that a job would bring. What it brings none of is left out.</summary>
public sealed class BlacksmithYield : Component
{
    [Bound] KestroText metalAmount = null!;
    [Bound] KestroText arcaneAmount = null!;

    /// <param name="materials">None hides the view.</param>
    public void Show(BlacksmithPrice? materials)
    {
        Object.Active = materials != null;
        var (metal, arcane) = materials ?? default;
        metalAmount.Object.Active = metal > 0;
        metalAmount.Text = ResourceLocaHelper.LocalizeMetalIconFirst(metal, useSpacingTag: true);
        arcaneAmount.Object.Active = arcane > 0;
        arcaneAmount.Text = ResourceLocaHelper.LocalizeArcaneIconFirst(arcane, useSpacingTag: true);
    }
}
