namespace KestroGames.Engine;

/// <summary>Press and release on the same object.</summary>
public interface IClick
{
    void OnPointerClick(PointerEvent e);
}
