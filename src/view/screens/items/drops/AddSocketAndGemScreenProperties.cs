namespace KestroGames.Varnquist.View.Screens;

/// <summary>The offer to open a socket and set a gem at once. OK pays with mushrooms, cancel with metal and arcane.</summary>
public sealed class AddSocketAndGemScreenProperties : DialogScreenProperties
{
    public required Item Gem { get; init; }
    public required Item ItemToSocket { get; init; }
}
