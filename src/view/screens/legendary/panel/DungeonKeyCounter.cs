namespace KestroGames.Varnquist.View.Components;

/// <summary>The keys that the player carries through the legendary dungeon.</summary>
public sealed class DungeonKeyCounter : Component
{
    const float EffectSeconds = 0.5f;
    static readonly Vector3 Swollen = new(1.5f, 1.5f, 1);
    static readonly Color GainColor = new(0, 1, 0), LossColor = new(1, 0, 0);

    [Bound] KestroText keys = null!;
    [Bound] Image keyImage = null!;

    int? shown;

    /// <param name="fx">A change blinks, green for more and red for fewer.</param>
    public void Show(int amount, bool fx)
    {
        if (fx && shown != null && shown != amount) PlayKeyFX(shown < amount ? GainColor : LossColor);
        shown = amount;
        keys.Text = $"{amount}x";
    }

    /// <summary>Points out that keys are lacking.</summary>
    public void Warn() => PlayKeyFX(LossColor);

    protected override void OnDisabled()
    {
        keyImage.Rect.LocalScale = Vector3.One;
        keys.Color = Color.White;
    }

    void PlayKeyFX(Color color)
    {
        StopRoutines();
        Run(DotAnimations.Scale(keyImage.Rect, Vector3.One, Swollen, EffectSeconds));
        Run(DotAnimations.BlinkColor(keys, Color.White, color, EffectSeconds));
    }
}
