namespace KestroGames.Varnquist.View.Components;

/// <summary>A box of actions that lies over the screens. The scene has one of each kind.</summary>
public abstract class AContextMenu<T> : SingletonBehaviour<T> where T : AContextMenu<T>
{
    public static bool IsOpen => Instance?.Box.Active == true;

    /// <summary>What the open menu consists of; hidden as a whole.</summary>
    protected abstract SceneObject Box { get; }
    protected abstract IEnumerable<ContextMenuButton> Buttons { get; }

    public static void Close() => TryClose();

    /// <summary>Whether there was something to close.</summary>
    public static bool TryClose()
    {
        if (!IsOpen) return false;
        Instance!.Hide();
        return true;
    }

    /// <summary>Bound to what lies around the box.</summary>
    public void OnCloseClicked() => Close();

    protected override void OnWake()
    {
        base.OnWake();
        foreach (var button in Buttons) button.Initialize(Close);
        Hide();
    }

    /// <summary>Also before the menu opens anew.</summary>
    protected virtual void Hide()
    {
        Input.Spend();
        Box.Active = false;
        foreach (var button in Buttons) button.Object.Active = false;
    }
}
