namespace KestroGames.Engine;

public class Toggle : Selectable, IClick
{
    bool isOn;

    public bool IsOn { get => isOn; set => Set(value, true); }
    /// <summary>Seen while on.</summary>
    public Graphic? Mark { get; set; }
    public ToggleGroup? Group { get; set; }
    public UIEvent<bool> Changed { get; set; } = new();

    public virtual void Set(bool value, bool notify)
    {
        if (isOn == value) return;
        isOn = value;
        if (notify) Changed.Invoke(value);
    }

    public virtual void OnPointerClick(PointerEvent e) { }
}
