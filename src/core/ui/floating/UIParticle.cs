namespace KestroGames.Core.UI;

/// <summary>One particle of the <see cref="UIParticleManager"/>.</summary>
public class UIParticle : Component
{
    Image? image;

    public Image Image => image ??= Get<Image>()!;
    public RectTransform RectTransform => Rect;

    /// <summary>World units a second.</summary>
    public Vector3 Velocity { get; set; }
    /// <summary>Degrees a second.</summary>
    public float RotationSpeed { get; set; }
    public float AlphaFadeoutSpeed { get; set; } = 1;
    public bool Gravity { get; set; }
    /// <summary>How fast it slows down sideways, and how fast it falls faster.</summary>
    public Vector2 GravityFactors { get; set; } = new(0.75f, 2);
    public float Timer { get; set; }
    public IReadOnlyList<Sprite>? Frames { get; set; }
    /// <summary>Below 0 it still waits.</summary>
    public int CurrentFrame { get; set; }
    public float FrameDuration { get; set; }
    /// <summary>Canvas units a second in both directions.</summary>
    public float ScaleSpeed { get; set; }

    /// <summary>World units in the units of this canvas.</summary>
    internal float WorldUnit { get; set; } = 1;

    /// <summary>One step; false when it is over.</summary>
    public bool DoUpdate(float t)
    {
        if (Destroyed) return false;
        if (Gravity)
        {
            float slower = MathF.Max(0, MathF.Abs(Velocity.X) - GravityFactors.X * t) * MathF.Sign(Velocity.X);
            Velocity = new(slower, Velocity.Y - GravityFactors.Y * t, Velocity.Z);
        }
        Rect.Position += Velocity * (t * WorldUnit);
        Rect.LocalAngles += new Vector3(0, 0, RotationSpeed * t);
        Image.SetAlpha(Image.Color.A - AlphaFadeoutSpeed * t);
        if (ScaleSpeed != 0) Rect.SizeDelta = Vector2.Max(Vector2.Zero, Rect.SizeDelta + new Vector2(ScaleSpeed * t));
        return (Frames == null || StepFrames(t)) && Image.Color.A > 0;
    }

    bool StepFrames(float t)
    {
        Timer += t;
        if (Timer >= FrameDuration)
        {
            Timer = MathF.Min(Timer - FrameDuration, FrameDuration);
            CurrentFrame++;
        }
        if (CurrentFrame >= Frames!.Count) return false;
        Object.Active = CurrentFrame >= 0;
        if (CurrentFrame >= 0) Image.Sprite = Frames[CurrentFrame];
        return true;
    }
}
