namespace KestroGames.Engine;

/// <summary>The wheel turned.</summary>
public interface IWheel
{
    void OnScroll(PointerEvent e);
}
