namespace KestroGames.Engine;

/// <summary>Properties for a whole subtree.</summary>
public class CanvasGroup : Component
{
    float alpha = 1;
    bool interactable = true;

    /// <summary>Multiplies downwards. Kept as given and capped only when drawn, so 3 lasts longer than 1 in a fade.</summary>
    public float Alpha
    {
        get => alpha;
        set
        {
            if (alpha == value) return;
            alpha = value;
            Main.MarkDirty();
        }
    }

    public bool BlocksPointer { get; set; } = true;

    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            foreach (var control in Object.GetAllBelow<Selectable>()) control.Refresh(instant: false);
        }
    }

    /// <summary>Alpha, pointer and interactability of groups above do not count here.</summary>
    public bool IgnoreParent { get; set; }
}
