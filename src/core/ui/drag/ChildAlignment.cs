namespace KestroGames.Core.UI;

/// <summary>The nine places of a rectangle, row by row.</summary>
public enum ChildAlignment
{
    UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight,
}
