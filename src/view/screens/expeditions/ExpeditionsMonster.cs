namespace KestroGames.Varnquist.View.Components;

/// <summary>The shadow of one monster: one of the usual sizes at the usual place, unless it has its own.</summary>
public sealed class ExpeditionsMonster
{
    static readonly Vector2 standardPosition = new(0, -331);

    public int MonsterId { get; set; }
    public ExpeditionMonsterShadowSize ShadowSize { get; set; } = ExpeditionMonsterShadowSize.Medium;
    public bool UseCustomShadowSize { get; set; }
    public Vector2 CustomShadowSize { get; set; }
    public bool UseCustomShadowPosition { get; set; }
    public Vector2 ShadowPosition { get; set; }

    public Vector2 Position => UseCustomShadowPosition ? ShadowPosition : standardPosition;

    public Vector2 Size => UseCustomShadowSize ? CustomShadowSize : ShadowSize switch
    {
        ExpeditionMonsterShadowSize.None => Vector2.Zero,
        ExpeditionMonsterShadowSize.Small => new(891, 837),
        ExpeditionMonsterShadowSize.Large => new(1746, 1143),
        _ => new(1379, 1066),
    };
}
