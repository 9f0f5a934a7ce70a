namespace KestroGames.Varnquist.View.Components;

/// <summary>The first tab of a sheet.</summary>
public sealed class CharacterAttributeTab : Component
{
    public enum Actions { Default = 0, WatchFight = 1 }
}
