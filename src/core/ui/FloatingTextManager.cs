namespace KestroGames.Core.UI;

/// <summary>Short feedback that drifts upwards from an element and fades.</summary>
public class FloatingTextManager : Component
{
    public static void HideAll() { }
}
