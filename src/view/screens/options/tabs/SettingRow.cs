namespace KestroGames.Varnquist.View.Components;

/// <summary>One setting: its name, a line on what it does, and its control.</summary>
public sealed class SettingRow : Component
{
    const float UnusableAlpha = 0.4f;

    [Bound] LocaText hint = null!;

    public LocaText Hint => hint;

    public static SettingRow Of(Component control) => control.Object.GetAbove<SettingRow>()!;

    public static void Show(Component control, bool isShown) => Of(control).Object.Active = isShown;

    /// <summary>Locks and dims a control that has a <see cref="CanvasGroup"/>, or frees it. The words beside it stay readable.</summary>
    public static void SetUsable(Selectable control, bool isUsable)
    {
        control.Interactable = isUsable;
        control.Get<CanvasGroup>()!.Alpha = isUsable ? 1 : UnusableAlpha;
    }
}
