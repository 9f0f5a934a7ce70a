namespace KestroGames.Varnquist.View.Components;

/// <summary>What the narrator has to say in a theme, by occasion.</summary>
public sealed class DotVoiceMapping
{
    public List<DotVoiceInfo> BlockedSamples { get; set; } = [];
    public List<DotVoiceInfo> BossGeneralSamples { get; set; } = [];

    // Of each floor: first the boss, then the mini boss.
    public List<DotVoiceInfo> FirstLevelBossSamples { get; set; } = [];
    public List<DotVoiceInfo> SecondLevelBossSamples { get; set; } = [];
    public List<DotVoiceInfo> ThirdLevelBossSamples { get; set; } = [];
    public List<DotVoiceInfo> FourthLevelBossSamples { get; set; } = [];

    public List<DotVoiceInfo> DarkSamples { get; set; } = [];
    public List<DotVoiceInfo> LockedSamples { get; set; } = [];
    public List<DotVoiceInfo> LowHealthSamples { get; set; } = [];
    public List<DotVoiceInfo> MiscSamples { get; set; } = [];
    public List<DotVoiceInfo> MonsterSamples { get; set; } = [];
    public List<DotVoiceInfo> RespawnSamples { get; set; } = [];
    public List<DotVoiceInfo> TrapSamples { get; set; } = [];
    public List<DotVoiceInfo> EmptyContainer { get; set; } = [];
}
