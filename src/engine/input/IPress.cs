namespace KestroGames.Engine;

/// <summary>The release goes to the pressed object, wherever the pointer is by then.</summary>
public interface IPress
{
    void OnPointerDown(PointerEvent e);
    void OnPointerUp(PointerEvent e);
}
