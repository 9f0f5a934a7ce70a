namespace KestroGames.Varnquist.View.Components;

/// <summary>One setting: its name, a line on what it does, and its control.</summary>
public sealed class SettingRow : Component
{
    const float UnusableAlpha = 0.5f;

    [Bound] CanvasGroup group = null!;
    [Bound] LocaText hint = null!;

    public LocaText Hint => hint;

    public static SettingRow Of(Component control) => control.Object.GetAbove<SettingRow>()!;

    public static void Show(Component control, bool isShown) => Of(control).Object.Active = isShown;

    /// <summary>Locks a control and dims its row, or frees both.</summary>
    public static void SetUsable(Selectable control, bool isUsable)
    {
        control.Interactable = isUsable;
        Of(control).group.Alpha = isUsable ? 1 : UnusableAlpha;
    }
}
