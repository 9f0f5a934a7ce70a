namespace KestroGames.Engine;

public class Button : Selectable, IClick
{
    /// <summary>Left button, active and interactable. Code may raise it.</summary>
    public UIEvent Click { get; set; } = new();

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (Takes(e)) Click.Invoke();
    }
}
