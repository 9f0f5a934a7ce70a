/*
 * Brightens and enlarges a class icon by pointer and choice. Setup gives it its class and colours;
 * after that the pointer events and IsSelected only set flags and call RestartEffect, whose
 * routine Follow moves colour and size towards their goals frame by frame. A click is passed to
 * RegisterSelectClassScreen and doesn't select the button by itself.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The sign of a class in the row below the stage. It is dim until it is chosen or pointed at.</summary>
public sealed class SelectClassButton : Component, IHover
{
    /// <summary>
    /// At speed 5 a full fade takes 1 / 5 = 0.2 seconds.
    /// </summary>
    const float HoverFxSpeed = 5, SelectScale = 1.15f, SelectionSeconds = 0.3f;

    [Bound] Image icon = null!;
    [Bound] Image selection = null!;

    bool isHovered, isSelected;
    Color darkColor, classColor;
    Routine? effect;

    public Class Class { get; private set; }
    CanvasGroup Group => field ??= Get<CanvasGroup>()!;
    public float X => Rect.AnchoredPosition.X;
    public float Alpha { get => Group.Alpha; set => Group.Alpha = value; }

    /// <summary>1 is dark, 0 in full colour.</summary>
    public float EffectValue { get; private set; } = 1;

    public bool IsSelected
    {
        get => isSelected;
        set
        {
            isSelected = value;
            selection.FadeTo(value ? 1 : 0, SelectionSeconds);
            RestartEffect();
        }
    }

    public void Setup(Class characterClass, Sprite sprite, Color dark, Color color)
    {
        Class = characterClass;
        darkColor = dark;
        classColor = color;
        icon.Sprite = sprite;
        selection.Color = classColor;
        selection.RenderAlpha = 0;
        // Sets the fields and not IsSelected, whose setter would start a fade.
        isHovered = isSelected = false;
        SetEffect(1);
    }

    /// <summary>At once as if never touched.</summary>
    public void ResetState()
    {
        // Must stop first, or the running routine would go on towards its old goal and undo the
        // reset.
        effect?.Stop();
        isHovered = isSelected = false;
        selection.RenderAlpha = 0;
        Rect.LocalScale = Vector3.One;
        SetEffect(1);
    }

    public void OnClick() => ScreenManager.Instance?.GetScreen<RegisterSelectClassScreen>(ScreenType.RegisterSelectClassScreen)?.SelectClass(Class, this);

    public void OnPointerEnter(PointerEvent e)
    {
        if (e.Dragging) return;
        isHovered = true;
        RestartEffect();
    }

    public void OnPointerExit(PointerEvent e)
    {
        isHovered = false;
        RestartEffect();
    }

    void RestartEffect()
    {
        effect?.Stop();
        if (Running) effect = Run(Follow());
    }

    IEnumerable<Wait> Follow()
    {
        // Goals are read once per run, so each change of a flag has to restart the routine.
        float goal = isHovered || isSelected ? 0 : 1;
        float size = isSelected ? SelectScale : 1;
        while (EffectValue != goal || Rect.LocalScale.X != size)
        {
            float step = Time.Delta * HoverFxSpeed;
            SetEffect(Approach(EffectValue, goal, step));
            // The step is scaled to the 0.15 of growth, so size and colour need the same time for
            // their full way.
            Rect.LocalScale = new(Approach(Rect.LocalScale.X, size, step * (SelectScale - 1)));
            yield return Wait.Frame;
        }
    }

    /// <summary>
    /// Stops exactly on the goal: from 0.95 towards 1 with step 0.08 gives 1, not 1.03. The exact
    /// comparison in Follow relies on this to end.
    /// </summary>
    static float Approach(float value, float goal, float step) => value < goal ? MathF.Min(goal, value + step) : MathF.Max(goal, value - step);

    void SetEffect(float value)
    {
        EffectValue = value;
        icon.Color = Color.Lerp(Color.White, darkColor, value);
    }
}
