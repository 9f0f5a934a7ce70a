namespace KestroGames.Varnquist.View.Components;

/// <summary>An effect that a screen can show: some places, some looks, and when.</summary>
public sealed class EffectObject
{
    public List<RectTransform> SpawnPositions { get; set; } = [];
    public List<SceneObject> Templates { get; set; } = [];
    /// <summary>Seconds from one to the next; 0 shows it once.</summary>
    public float Repeat { get; set; }
    public float Delay { get; set; }
    /// <summary>Seconds; 0 keeps it.</summary>
    public float Lifetime { get; set; } = 4;
    /// <summary>In the server's time.</summary>
    internal double NextSpawn { get; set; }
}
