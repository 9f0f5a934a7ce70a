namespace KestroGames.Varnquist.View.Components;

/// <summary>The layered face of a character or monster, with its frame and background.</summary>
public class PortraitComponent : Component
{
    public virtual void SetPlayer(Player player, ScreenType screenType) { }
    public virtual void Clear() { }
}
