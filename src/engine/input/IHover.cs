namespace KestroGames.Engine;

/// <summary>Also for every ancestor of what lies under the pointer. No exit comes when the object is deactivated.</summary>
public interface IHover
{
    void OnPointerEnter(PointerEvent e);
    void OnPointerExit(PointerEvent e);
}
