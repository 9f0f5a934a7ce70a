namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows a screen's effects: once, later or again and again.</summary>
public sealed class ParticleEffectManager : Component
{
    [Bound] RectTransform particleContainer = null!;

    readonly List<SceneObject> spawned = [];
    readonly List<EffectObject> loopingEffects = [];

    public int NumberOfEffects => spawned.Count(effect => !effect.Destroyed);
    public bool HasEffects => NumberOfEffects > 0;
    public bool Visible { get => particleContainer.Object.Active; set => particleContainer.Object.Active = value; }

    static double Now => GameModelManager.CurrentGameModel.Server.EstimatedServerTime;

    public void Spawn(EffectObject effect)
    {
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
        StopRoutines();
        foreach (var effect in spawned) effect.Alive()?.Destroy();
        spawned.Clear();
        loopingEffects.Clear();
    }

    protected override void OnUpdate()
    {
        double now = Now;
        foreach (var effect in loopingEffects.Where(effect => now >= effect.NextSpawn))
        {
            Show(effect);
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
        spawned.RemoveAll(old => old.Destroyed);
        spawned.Add(shown);
        if (effect.Lifetime > 0) Run(Later(effect.Lifetime, () => shown.Alive()?.Destroy()));
    }

    static IEnumerable<Wait> Later(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }
}
