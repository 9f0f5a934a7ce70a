namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the screen of a dungeon shows first.</summary>
public enum DungeonScreenMode
{
    Empty,
    RequireNewKeys,
    NewKeyDungeon,
    NextDungeon,
    NextEnemy,
    Default,
}
