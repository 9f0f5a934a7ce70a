namespace KestroGames.Varnquist.View.Components;

/// <summary>The red over the scene while a berserker rages.</summary>
public sealed class BerserkOverlay : Component
{
    const float FadeSpeed = 5;

    CanvasGroup Group => field ??= Get<CanvasGroup>()!;

    /// <summary>The red comes and goes by degrees.</summary>
    public bool IsRaging
    {
        get;
        set
        {
            field = value;
            if (value) Object.Active = true;
        }
    }

    public void Hide()
    {
        IsRaging = false;
        Group.Alpha = 0;
        Object.Active = false;
    }

    protected override void OnUpdate()
    {
        Group.Alpha = Math.Clamp(Group.Alpha + (IsRaging ? FadeSpeed : -FadeSpeed) * Time.Delta, 0, 1);
        if (!IsRaging && Group.Alpha <= 0) Object.Active = false;
    }
}
