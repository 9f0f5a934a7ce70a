namespace KestroGames.Varnquist.Models;

/// <summary>A boss that was killed, and who did it on each level of the tower.</summary>
public sealed class WbFightRankItem(long rank, long timeStamp) : EventRankItem(rank, "", 0, timeStamp)
{
    public long BossLevel { get; set; }
    public WbFightLevelInfo[] LevelInfos { get; set; } = [];
}
