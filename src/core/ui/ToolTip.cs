namespace KestroGames.Core.UI;

/// <summary>Hover help for any element.</summary>
public class ToolTip : Component
{
    public static void CloseAll() { }
}
