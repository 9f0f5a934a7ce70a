namespace KestroGames.Varnquist.View.Components;

/// <summary>Light around a fighter who is healed. It fades by itself.</summary>
public sealed class HealingGlow : Component
{
    /// <summary>More than can be seen, so that it stays for a moment.</summary>
    const float Strength = 1.5f;

    [Bound] List<Image> images = [];

    CanvasGroup Group => field ??= Get<CanvasGroup>()!;

    public void Show(Color color)
    {
        foreach (var image in images) image.Color = color;
        Group.Alpha = Strength;
        Object.Active = true;
    }

    public void Stop()
    {
        Group.Alpha = 0;
        Object.Active = false;
    }

    protected override void OnUpdate()
    {
        Group.Alpha -= Time.Delta;
        if (Group.Alpha <= 0) Stop();
    }
}
