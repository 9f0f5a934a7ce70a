namespace KestroGames.Engine;

/// <summary>Something dragged was released here.</summary>
public interface IDrop
{
    void OnDrop(PointerEvent e);
}
