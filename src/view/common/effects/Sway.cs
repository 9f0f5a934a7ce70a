namespace KestroGames.Varnquist.View.Components;

/// <summary>Keeps a picture gently moving about its pivot: a sleeper breathes, a ship rolls, a hand waves.</summary>
public sealed class Sway : Component
{
    Vector2 home;

    /// <summary>Of one swing there and back.</summary>
    public float Seconds { get; set; } = 3;

    public float Degrees { get; set; }
    public float Rise { get; set; }

    /// <summary>Share of its height by which it stretches.</summary>
    public float Stretch { get; set; }

    protected override void OnWake() => home = Rect.AnchoredPosition;

    protected override void OnUpdate()
    {
        var (sin, cos) = MathF.SinCos((float)(Time.Now % Seconds / Seconds) * MathF.Tau);
        Rect.LocalAngles = new(0, 0, Degrees * sin);
        Rect.AnchoredPosition = home + new Vector2(0, Rise * cos);
        if (Stretch != 0) Rect.LocalScale = Rect.LocalScale with { Y = 1 + Stretch * (1 + sin) / 2 };
    }
}
