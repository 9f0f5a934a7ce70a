namespace KestroGames.Varnquist.View.Components;

/// <summary>The sign of a building. It stands before all buildings, and what happens to it happens to its own.</summary>
public sealed class TownPin : Component, IHover, IPress, IClick
{
    const float PortraitScale = 1.1f;

    /// <summary>The building's button.</summary>
    public KestroButton? Button { get; set; }

    public void OnPointerEnter(PointerEvent e) => Pass<IHover>(part => part.OnPointerEnter(e));
    public void OnPointerExit(PointerEvent e) => Pass<IHover>(part => part.OnPointerExit(e));
    public void OnPointerDown(PointerEvent e) => Pass<IPress>(part => part.OnPointerDown(e));
    public void OnPointerUp(PointerEvent e) => Pass<IPress>(part => part.OnPointerUp(e));
    public void OnPointerClick(PointerEvent e) => Pass<IClick>(part => part.OnPointerClick(e));

    protected override void OnWake()
    {
        if (ScreenManager.IsPortrait) Rect.LocalScale = new(PortraitScale, PortraitScale, 1);
    }

    void Pass<T>(Action<T> call) where T : class => Pointer.Send(Button?.Object, call);
}
