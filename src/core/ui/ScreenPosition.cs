namespace KestroGames.Core.UI;

public enum ScreenPosition
{
    Default,
    Left,
    /// <summary>Half the container further right.</summary>
    Right,
    /// <summary>Inside the area that the parent screen keeps for it.</summary>
    Inner,
}
