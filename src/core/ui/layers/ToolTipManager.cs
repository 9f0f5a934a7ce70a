namespace KestroGames.Core.UI;

/// <summary>The layers that tool tips, floating texts and some particles lie on.</summary>
public sealed class ToolTipManager : Component
{
    static ToolTipManager? instance;

    [Bound] RectTransform screenToolTipCanvas = null!;
    [Bound] RectTransform? leftScreenToolTipCanvas;
    [Bound] RectTransform? rightScreenToolTipCanvas;
    [Bound] RectTransform? toolTipCanvas;

    public static ToolTipManager? Instance => instance.Alive();

    public RectTransform ScreenToolTipCanvas => screenToolTipCanvas;
    /// <summary>For tool tips of screens on the left side.</summary>
    public RectTransform LeftScreenToolTipCanvas => leftScreenToolTipCanvas ?? screenToolTipCanvas;
    public RectTransform RightScreenToolTipCanvas => rightScreenToolTipCanvas ?? screenToolTipCanvas;
    /// <summary>For those of the navigation menu.</summary>
    public RectTransform ToolTipCanvas => toolTipCanvas ?? screenToolTipCanvas;

    protected override void OnWake() => instance = this;

    public static void Forget() => instance = null;
}
