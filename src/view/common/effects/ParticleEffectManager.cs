/*
 * Places randomly chosen templates at randomly chosen positions in a container. Spawn shows an
 * effect at once, starts a routine that waits, or enters it in the looping list, which OnUpdate
 * checks each frame. Whatever is shown goes through Show and is noted with its end, by which
 * OnUpdate later destroys it. Repeats follow the server's estimated time, lifetimes the game's
 * time, so the two must not be compared.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows a screen's effects: once, later or again and again.</summary>
public sealed class ParticleEffectManager : Component
{
    [Bound] RectTransform particleContainer = null!;

    /// <summary>What is shown, and until when in the game's time.</summary>
    readonly List<(SceneObject Effect, double End)> spawned = [];
    readonly List<EffectObject> loopingEffects = [];

    /// <summary>
    /// Effects destroyed elsewhere stay in the list until the next update, so they are left out
    /// here.
    /// </summary>
    public int NumberOfEffects => spawned.Count(shown => !shown.Effect.Destroyed);
    public bool HasEffects => NumberOfEffects > 0;
    public bool Visible { get => particleContainer.Object.Active; set => particleContainer.Object.Active = value; }

    static double Now => GameModelManager.CurrentGameModel.Server.EstimatedServerTime;

    public void Spawn(EffectObject effect)
    {
        // A repeating effect is never shown from here: even without a delay it waits for the next
        // update.
        if (effect.Repeat > 0)
        {
            effect.NextSpawn = Now + effect.Delay;
            loopingEffects.Add(effect);
        }
        else if (effect.Delay > 0) Run(Later(effect.Delay, () => Show(effect)));
        else Show(effect);
    }

    /// <summary>Removes all effects, also those still to come.</summary>
    public void CleanUp()
    {
        // Delayed effects wait in routines; left running, they would still appear after the
        // clean-up.
        StopRoutines();
        foreach (var (effect, _) in spawned) effect.Alive()?.Destroy();
        spawned.Clear();
        loopingEffects.Clear();
    }

    /// <summary>Also clears away what ended while the screen was hidden.</summary>
    protected override void OnUpdate()
    {
        foreach (var (effect, _) in spawned.Where(shown => Time.Now >= shown.End)) effect.Alive()?.Destroy();
        // Goes by Destroyed and not by the end, so that effects destroyed elsewhere leave the list
        // too.
        spawned.RemoveAll(shown => shown.Effect.Destroyed);
        double now = Now;
        foreach (var effect in loopingEffects.Where(effect => now >= effect.NextSpawn))
        {
            Show(effect);
            // Counts from now, not from the missed moment: after 10 hidden seconds an effect that
            // repeats every 2 shows once, not five times.
            effect.NextSpawn = now + effect.Repeat;
        }
    }

    void Show(EffectObject effect)
    {
        if (effect.Templates.Count == 0 || effect.SpawnPositions.Count == 0) return;
        var template = effect.Templates[Rand.Shared.Range(0, effect.Templates.Count)];
        var place = effect.SpawnPositions[Rand.Shared.Range(0, effect.SpawnPositions.Count)];
        var shown = Templates.Instantiate(template, particleContainer);
        shown.Name = $"PE_{template.Name}";
        shown.Rect.Position = place.Position;
        shown.Active = true;
        // A lifetime of 0 or less never ends by itself; such an effect stays until CleanUp or
        // until something else destroys it.
        spawned.Add((shown, effect.Lifetime > 0 ? Time.Now + effect.Lifetime : double.PositiveInfinity));
    }

    static IEnumerable<Wait> Later(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }
}
