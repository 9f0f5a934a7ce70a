namespace KestroGames.Core.UI;

/// <summary>Keeps the views that no tool tip uses.</summary>
public sealed class ToolTipPool : SingletonBehaviour<ToolTipPool>
{
    static readonly List<AToolTipView> toolTipPool = [];

    [Bound] ToolTipPlain plain = null!;
    [Bound] ToolTipHeader header = null!;
    [Bound] ToolTipIcon icon = null!;

    /// <summary>An inactive view inside the frame; none before the game scene stands.</summary>
    public static AToolTipView? GetToolTip(RectTransform frame, ToolTipType type)
    {
        toolTipPool.RemoveAll(v => v.Destroyed);
        var view = toolTipPool.Find(v => v.Type == type && !v.Object.Active);
        if (view != null) view.Rect.SetParent(frame, keepWorldPosition: false);
        else if (Instance is { } pool) toolTipPool.Add(view = pool.Make(type, frame));
        if (view != null) view.Rect.LocalScale = Vector3.One;
        return view;
    }

    public static void Close(AToolTipView tooltipInstance)
    {
        PutAway(tooltipInstance);
        tooltipInstance.OnHide();
    }

    public static void CloseAll() => toolTipPool.ForEach(PutAway);

    /// <summary>Forgets all views; a restart leaves their scene.</summary>
    public static void ResetPool() => toolTipPool.Clear();

    static void PutAway(AToolTipView view)
    {
        if (view.Destroyed) return;
        view.Object.Active = false;
        if (Instance is { } pool) view.Rect.SetParent(pool.Rect, keepWorldPosition: false);
    }

    AToolTipView Make(ToolTipType type, RectTransform frame)
    {
        AToolTipView template = type switch { ToolTipType.Header => header, ToolTipType.Icon => icon, _ => plain };
        var view = (AToolTipView)Templates.Instantiate(template.Object, frame).Get(template.GetType())!;
        view.Object.Active = false;
        // It is measured before it is first shown.
        view.SetFontSizes();
        return view;
    }

    static void Forget() => ResetPool();
}
