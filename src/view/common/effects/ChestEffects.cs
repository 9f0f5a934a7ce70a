namespace KestroGames.Varnquist.View.Components;

/// <summary>A closed chest can hardly wait: it shakes and rumbles in bursts.</summary>
public static class ChestEffects
{
    const string Rumble = "sounds/dot/win/loot_rumble";
    const float BurstSpeed = 1.2f, QuietBelow = 0.1f, ShortestPause = 1.5f;

    static float rumbleTime, rumbleLastPlay;

    /// <summary>To be loaded before a screen with a chest opens.</summary>
    public static ContentIdentifier LootRumbleId { get; } = ContentIdentifierHelper.GetSound(Rumble);

    public static AudioClip? GetRumbleSound() => ContentManager.GetContent<AudioClip>(LootRumbleId);

    /// <summary>The next shake begins with the sound.</summary>
    public static void Reset() => rumbleTime = 0;

    public static void ResetImage(Image chest)
    {
        chest.Rect.LocalScale = Vector3.One;
        chest.Rect.LocalAngles = default;
    }

    /// <summary>Once a frame while the chest is closed.</summary>
    public static void ClosedChestShake(Image chest, AudioClip? rumbleSound)
    {
        if (!chest.Object.Active) return;
        float strength = MathF.Abs(MathF.Sin(rumbleTime));
        bool begins = rumbleTime <= 0 || (strength <= QuietBelow && rumbleTime - rumbleLastPlay > ShortestPause);
        if (begins && rumbleSound != null && SoundPlayer.IsEffectEnabled)
        {
            rumbleLastPlay = rumbleTime;
            float pitch = Rand.Shared.Range(0.85f, 1.15f);
            float volume = Rand.Shared.Range(0.35f, 0.6f);
            SoundPlayer.PlaySingleInstance(rumbleSound, SoundType.Effect, volume, restartExisting: true, pitch);
        }
        chest.Rect.LocalScale = new(1, 1 + strength * MathF.Cos(10 * rumbleTime) * 0.05f, 1);
        chest.Rect.LocalAngles = new(0, 0, strength * MathF.Sin(15 * rumbleTime) * 3);
        rumbleTime += Time.Delta * BurstSpeed;
    }

    static void Forget() => rumbleTime = rumbleLastPlay = 0;
}
