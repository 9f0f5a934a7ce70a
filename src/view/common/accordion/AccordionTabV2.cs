namespace KestroGames.Varnquist.View.Components;

/// <summary>A tab that stands in a column and pushes it apart.</summary>
public sealed class AccordionTabV2 : AAccordionTab
{
    public void Expand() => Change(true, instantly: false);
    public void Collapse() => Change(false, instantly: false);

    protected override void OnHeightChanged()
    {
        if (Rect.Parent is { } column) Layout.Rebuild(column);
    }
}
