namespace KestroGames.Core.UI;

/// <summary>The corner that a bubble's tail points to.</summary>
public enum InfoBubbleOrientation { TopLeft, TopRight, BottomRight, BottomLeft }
