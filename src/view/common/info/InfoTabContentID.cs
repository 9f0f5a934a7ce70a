namespace KestroGames.Varnquist.View.Components;

/// <summary>A place on a page of the help.</summary>
/// <param name="Type">The page that the tab comes from; several can stand together.</param>
/// <param name="Tab">Counted within that page; <see cref="Header"/> for what stands above all tabs.</param>
/// <param name="Element">Counted within the tab; <see cref="Title"/> for the tab's own name. In the header 0 is the headline, 1 the text.</param>
public readonly record struct InfoTabContentID(InfoType Type, int Tab, int Element)
{
    public const int Header = -1, Title = -1;
}
