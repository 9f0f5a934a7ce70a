namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the travelling dungeon shows first.</summary>
public enum TravelingDungeonScreenMode
{
    Empty,
    NextEnemy,
    Default,
    Done,
}
