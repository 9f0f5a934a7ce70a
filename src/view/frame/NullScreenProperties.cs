namespace KestroGames.Varnquist.View.Screens;

/// <summary>The arguments of screens that take none.</summary>
public sealed class NullScreenProperties : IScreenProperties
{
    public static readonly NullScreenProperties Properties = new();
}
