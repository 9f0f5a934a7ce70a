namespace KestroGames.Varnquist.View.Components;

/// <summary>What the screens of the legendary dungeon share.</summary>
public static class DotTools
{
    /// <summary>What the content of a theme is called; empty for none.</summary>
    public static string GetName(IADungeonType type) => type != IADungeonType.None && Enum.IsDefined(type) ? type.ToString().ToLowerInvariant() : "";
}
