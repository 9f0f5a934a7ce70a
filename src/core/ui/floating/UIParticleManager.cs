/*
 * Creates short-lived particles under a parent that the caller names, and moves them until they
 * are over. Each Spawn method takes a particle through CreateParticle, which resets and places it,
 * and then gives it speed, fade, color, size and spin through Set. OnUpdate steps the particles in
 * the list and puts finished ones into the pool for the next call. Without a manager the Spawn
 * methods return null, so callers must expect that.
 */
namespace KestroGames.Core.UI;

/// <summary>Dust, splinters, glows and stars over the screens. Callers may adjust what they get.</summary>
public class UIParticleManager : SingletonBehaviour<UIParticleManager>
{
    const float PortraitSparkle = 1.75f;

    [Bound] UIParticle particleTemplate = null!;

    static RectTransform? screen;
    readonly List<UIParticle> particles = [];
    readonly Stack<UIParticle> pool = [];

    public Material? DefaultMaterial { get; set; }
    public Material? GlowMaterial { get; set; }
    public Sprite? Dust { get; set; }
    public Sprite? Glow { get; set; }
    /// <summary>Rocks and splinters.</summary>
    public Sprite? Debris { get; set; }
    public List<Sprite> Sparkle { get; set; } = [];
    public List<Sprite> Stars { get; set; } = [];

    /// <summary>The layer above all screens; unless set, that of their tool tips.</summary>
    public static RectTransform? Screen { get => screen.Alive() ?? ToolTipManager.Instance?.ScreenToolTipCanvas; set => screen = value; }

    static Rand Random => Rand.Shared;

    // ---- what can be seen

    public static UIParticle? SpawnDust(RectTransform parent, Vector3 position, bool glow = false) =>
        Instance?.CreateParticle(parent, position, Instance.Dust, glow) is not { } p ? null : Set(p,
            new(Random.Range(-0.3f, 0.3f), Random.Range(-0.15f, 0.15f)), Random.Range(0.2f, 0.4f),
            Grey(0.65f, 0.85f, Random.Range(0.5f, 0.9f)), new(Random.Range(40, 60), Random.Range(40, 60)), Random.Range(-30, 30));

    /// <summary>
    /// Like dust, but faster, smaller and with gravity, so the pieces fly apart in all directions
    /// before they fall.
    /// </summary>
    public static UIParticle? SpawnFallingRocks(RectTransform parent, Vector3 position, bool glow = false) =>
        Instance?.CreateParticle(parent, position, Instance.Debris, glow) is not { } p ? null : Set(p,
            new(Random.Range(-2, 2), Random.Range(-2, 2)), Random.Range(0.4f, 0.9f),
            Grey(0.65f, 0.95f, Random.Range(0.9f, 1.2f)), new(Random.Range(10, 20), Random.Range(10, 20)), Random.Range(-30, 30), gravity: true);

    public static UIParticle? SpawnFallingWood(RectTransform parent, Vector3 position)
    {
        if (Instance?.CreateParticle(parent, position, Instance.Debris) is not { } p) return null;
        // One random number scales all three channels, so only the brightness differs between
        // pieces: 0.8 gives 0.8, 0.48 and 0.08.
        float red = Random.Range(0.7f, 1f);
        return Set(p, new(Random.Range(-2, 2), Random.Range(-2, 2)), Random.Range(0.4f, 0.9f),
            new(red, 0.6f * red, 0.1f * red, Random.Range(0.9f, 1.2f)), new(Random.Range(15, 50), Random.Range(10, 15)), Random.Range(-30, 30), gravity: true);
    }

    public static UIParticle? SpawnGlow(RectTransform parent, Vector3 position) =>
        Instance?.CreateParticle(parent, position, Instance.Glow, glow: true) is not { } p ? null : Set(p,
            new(0, Random.Range(0.5f, 1.1f)), Random.Range(0.4f, 0.9f),
            new(Random.Range(0.5f, 0.7f), 1, 0.5f, Random.Range(1f, 1.2f)), new(Random.Range(20, 50)), Random.Range(-30, 30));

    /// <summary>
    /// Has no fade and no speed; it ends when its frames run out. Without sparkle sprites nothing
    /// is created.
    /// </summary>
    public static UIParticle? SpawnSparkle(RectTransform parent, Vector3 position) =>
        Instance?.CreateAnimatedParticle(parent, position, Instance.Sparkle) is not { } p ? null : Set(p,
            Vector2.Zero, 0, Color.White, new(Random.Range(60, 100) * (ScreenManager.IsPortrait ? PortraitSparkle : 1)), 0);

    public static UIParticle? SpawnRisingSparkle(RectTransform parent, Vector3 position)
    {
        if (SpawnSparkle(parent, position) is not { } p) return null;
        p.Velocity = new(0, Random.Range(0.3f, 0.9f), 0);
        // Stretches the time of each frame, which slows the animation and lengthens the wait set
        // below.
        p.FrameDuration *= Random.Range(1.2f, 2f);
        // A negative frame is a wait, as the particle counts up to 0 before it shows anything. At
        // -6 and 0.05 seconds a frame that is 0.3 seconds, during which it already rises unseen.
        p.CurrentFrame = -Random.Range(0, 15);
        // Hides it at once, otherwise the first sprite would be visible until the next update.
        p.Object.Active = p.CurrentFrame >= 0;
        return p;
    }

    public static UIParticle? SpawnStar(RectTransform parent, Vector3 position, Vector2 velocity, float initivalMoveFactor = 1,
        float sizeMin = 20, float sizeMax = 64)
    {
        // The stars are checked first, so that no glow is created when there is no star to turn it
        // into.
        if (Instance is not { Stars.Count: > 0 } manager || SpawnGlow(parent, position) is not { } p) return null;
        p.Image.Sprite = manager.Stars[Random.Range(0, manager.Stars.Count)];
        // Overwrites what SpawnGlow has set but passes its random fade on, so stars live for
        // different times.
        Set(p, velocity, p.AlphaFadeoutSpeed, Color.White, new(Random.Range(sizeMin, sizeMax)), Random.Range(-60, 60));
        // Puts the star ahead on its path by as many seconds of flight as the factor says. It
        // needs the velocity from Set and uses the same unit as DoUpdate.
        p.Rect.Position += p.Velocity * (initivalMoveFactor * p.WorldUnit);
        return p;
    }

    public static void ClearAll()
    {
        if (Instance is not { } manager) return;
        // PutAway leaves the list alone, so it can be called inside this loop; the list is emptied
        // afterwards.
        foreach (var particle in manager.particles.Where(p => !p.Destroyed)) manager.PutAway(particle);
        manager.particles.Clear();
    }

    // ---- life

    /// <param name="position">World units of the camera, whatever the parent.</param>
    UIParticle? CreateParticle(RectTransform parent, Vector3 position, Sprite? sprite, bool glow = false)
    {
        while (pool.TryPeek(out var old) && old.Destroyed) pool.Pop();
        // A pooled particle still hangs under its last parent, so it is moved to the new one
        // below. Destroyed ones have been popped off before.
        var particle = pool.TryPop(out var free) ? free : Templates.Instantiate(particleTemplate, parent);
        particle.Rect.SetParent(parent, keepWorldPosition: false);
        particle.Rect.SetAsLast();
        var canvas = Canvas.Of(parent);
        // DoUpdate multiplies the velocity by this, so that speeds in world units fit the canvas;
        // without a canvas they are taken as they are.
        particle.WorldUnit = canvas?.WorldUnit ?? 1;
        // On an overlay canvas the Screen layer needs screen coordinates, so the camera position
        // is converted; for other parents it is used unchanged.
        particle.Rect.Position = canvas is { Kind: CanvasKind.Overlay } && parent == Screen
            ? new(Canvas.WorldToScreen(new(position.X, position.Y), CanvasKind.Camera), 0)
            : position;
        particle.Rect.LocalScale = Vector3.One;
        particle.Image.Sprite = sprite;
        particle.Image.Material = glow ? GlowMaterial : DefaultMaterial;
        // A reused particle may have been a sparkle, and with its old frames it would go on
        // changing sprites and end with them.
        particle.Frames = null;
        particle.Timer = particle.ScaleSpeed = 0;
        particle.Object.Active = true;
        particles.Add(particle);
        return particle;
    }

    UIParticle? CreateAnimatedParticle(RectTransform parent, Vector3 position, IReadOnlyList<Sprite> sprites)
    {
        // The count is checked before the first sprite is read, and before a particle is taken
        // from the pool.
        if (sprites.Count == 0 || CreateParticle(parent, position, sprites[0], glow: true) is not { } particle) return null;
        // Must follow CreateParticle, which clears the frames.
        particle.Frames = sprites;
        particle.CurrentFrame = 0;
        // Shows 30 sprites a second, so 15 of them last half a second.
        particle.FrameDuration = 1 / 30f;
        return particle;
    }

    /// <summary>
    /// Sets the values that CreateParticle leaves from the last use, so every new particle has to
    /// pass through here. It returns the same particle, which lets the Spawn methods end with it.
    /// </summary>
    static UIParticle Set(UIParticle particle, Vector2 velocity, float fade, Color color, Vector2 size, float spin, bool gravity = false)
    {
        particle.Velocity = new(velocity, 0);
        // The particle is over when its alpha reaches 0, so alpha divided by fade is its life: 0.8
        // at 0.4 a second lasts 2 seconds.
        particle.AlphaFadeoutSpeed = fade;
        particle.Image.Color = color;
        particle.Rect.SetSize(size);
        particle.RotationSpeed = spin;
        particle.Gravity = gravity;
        return particle;
    }

    static Color Grey(float from, float to, float alpha)
    {
        // Drawn once for all three channels; three separate draws would give a tint.
        float value = Random.Range(from, to);
        return new(value, value, value, alpha);
    }

    protected override void OnWake()
    {
        base.OnWake();
        // Only a pattern for new particles, which CreateParticle switches on one by one.
        particleTemplate.Object.Active = false;
    }

    protected override void OnUpdate()
    {
        // Runs backwards because finished particles are removed on the way.
        for (int i = particles.Count - 1; i >= 0; i--)
        {
            var particle = particles[i];
            if (particle.DoUpdate(Time.SmoothDelta)) continue;
            // DoUpdate also returns false for a destroyed particle, which leaves the list but must
            // not enter the pool.
            if (!particle.Destroyed) PutAway(particle);
            particles.RemoveAt(i);
        }
    }

    void PutAway(UIParticle particle)
    {
        // The caller has to take the particle off the list, or it would be moved by OnUpdate and
        // handed out again at the same time.
        particle.Object.Active = false;
        pool.Push(particle);
    }

    static void Forget() => screen = null;
}
