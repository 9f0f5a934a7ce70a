/*
 * Turns the moments of an attack into particles in the colours of the weapon's effect. FightMoves
 * calls the launch, fly and impact methods while a movement plays; launch and impact end in Burst,
 * flight in Trail. Both ask EffectOfWeapon first, so Weapon and ShowFx must be set before the
 * attack, which FightCharacterAnimations.SetWeapon does. The warrior's methods spray at the main
 * object, those of mage and scout at the sub object.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Sprays the colours of a weapon where an attack begins, flies and lands. The views' movements call these by name.</summary>
public sealed class FightAnimationEvents : Component
{
    [Bound] RectTransform mainObject = null!;
    /// <summary>
    /// May be missing; then the mage and scout methods spray nothing.
    /// </summary>
    [Bound] RectTransform? subObject;

    RectTransform fxContainer = null!;

    /// <summary>What the attacker strikes with; none for those who strike with their own paws.</summary>
    public Item? Weapon { get; set; }
    public bool ShowFx { get; set; }

    static Rand Random => Rand.Shared;

    /// <summary>
    /// Particles hang on the parent, so they do not move along with this object.
    /// </summary>
    protected override void OnWake() => fxContainer = Rect.Parent!;

    public void HitStart() { }
    public void WarriorLaunch() => Burst(mainObject);
    public void WarriorFly() => Trail(mainObject);
    public void WarriorImpact() => Burst(mainObject);
    public void MageLaunch() => Burst(subObject);
    public void MageFly() => Trail(subObject);
    public void MageImpact() => Burst(subObject);
    public void ScoutLaunch() => Burst(subObject);
    public void ScoutFly() => Trail(subObject);
    public void ScoutImpact() => Burst(subObject);

    public void ShieldImpact()
    {
        // A blocked blow flashes white and needs no weapon, only ShowFx.
        if (ShowFx) Flare(mainObject.Position + Scatter(0.4f), new(1, 1, 1, Random.Range(0.8f, 1f)));
    }

    void Burst(RectTransform? at)
    {
        if (at == null || EffectOfWeapon() is not { } fx) return;
        // An effect of sparkles alone has no burst; it shows only in the trail.
        switch (fx.LaunchEffect)
        {
            case FightEffect.Glow:
                // The glow is shifted one unit sideways: from 3 to 2, but from 0 to 1.
                Flare(at.Position + new Vector3(at.Position.X > 2 ? -1 : 1, 0, 0), fx.Color.At(Random.Value));
                break;
            case FightEffect.GlowAndSparkles:
                Flare(at.Position + Scatter(0.3f), fx.Color.At(Random.Value));
                break;
            case FightEffect.Smoke:
                // Three big clouds mark launch or impact, where the trail leaves one small cloud
                // per call.
                for (int i = 0; i < 3; i++) Smoke(at, fx, 100, 120);
                break;
        }
    }

    void Trail(RectTransform? at)
    {
        if (at == null || EffectOfWeapon() is not { } fx) return;
        switch (fx.LaunchEffect)
        {
            case FightEffect.Glow or FightEffect.Sparkles or FightEffect.GlowAndSparkles:
                // The particle manager may yield no particle, and then this spark is skipped.
                if (UIParticleManager.SpawnGlow(fxContainer, at.Position) is not { } spark) return;
                spark.Image.Color = fx.Color.At(Random.Value);
                spark.Rect.SetSize(new Vector2(Random.Range(30, 100)));
                spark.Velocity = new(Random.InsideCircle * Random.Range(1f, 3f), 0);
                spark.AlphaFadeoutSpeed = Random.Range(1f, 2f);
                spark.Gravity = true;
                break;
            case FightEffect.Smoke:
                Smoke(at, fx, 40, 60);
                break;
        }
    }

    /// <summary>
    /// Null stands for nothing to spray: effects switched off, no weapon, or a weapon without an
    /// effect.
    /// </summary>
    FightFx? EffectOfWeapon() => ShowFx && Weapon is { } weapon ? FightFxProvider.GetFightFx(weapon.Identifier) : null;

    /// <summary>A flash that opens and is gone.</summary>
    void Flare(Vector3 position, Color color)
    {
        if (UIParticleManager.SpawnGlow(fxContainer, position) is not { } flare) return;
        flare.Image.Color = color;
        flare.Rect.SetSize(new Vector2(Random.Range(80, 100)));
        // The flash stays where it is and only grows and fades.
        flare.Velocity = Vector3.Zero;
        flare.ScaleSpeed = Random.Range(2000f, 2300f);
        flare.AlphaFadeoutSpeed = Random.Range(1.6f, 1.8f);
    }

    void Smoke(RectTransform at, FightFx fx, int least, int most)
    {
        if (UIParticleManager.SpawnDust(fxContainer, at.Position + Scatter(0.4f)) is not { } dust) return;
        dust.Image.Color = fx.Color.At(Random.Value);
        dust.Rect.SetSize(new Vector2(Random.Range(least, most), Random.Range(least, most)));
    }

    static Vector3 Scatter(float reach)
    {
        // One random number serves both axes, so the points lie on a diagonal: 0.2 gives (0.2,
        // 0.2, 0).
        float shift = Random.Range(-reach, reach);
        return new(shift, shift, 0);
    }
}
