/*
 * Holds the opponents offered, today's fights with experience and the time of the next free fight.
 * That time is on the server's clock, so it is compared with EstimatedServerTime and shifted by
 * ServerTimeDelta for the device.
 */
namespace KestroGames.Varnquist.Models;

public sealed class Arena(GameModel root) : AModel<GameModel>(root)
{
    public const int FightCooldownSeconds = 600;
    public const int MaxDailyPVPFightsXP = 10;
    public const int HonorDifferenceMax = 955;

    /// <summary>The ids of the opponents offered.</summary>
    public long[] Enemies { get; set; } = [];

    /// <summary>Fights of today that gave experience.</summary>
    public short XPPvPFightsToday { get; set; }

    public bool CanSkipWithVideo { get; set; }
    public long PvPNextFreeFight { get; set; }

    /// <summary>
    /// Turns negative once the free fight is due; HasFreeTry is already true at exactly 0.
    /// </summary>
    public double SecondsLeft => PvPNextFreeFight - Root.Server.EstimatedServerTime;
    public bool HasFreeTry => Root.Server.EstimatedServerTime >= PvPNextFreeFight;

    /// <summary>The free fight on the device's clock.</summary>
    public long EstimatedPvPNextFreeFight => (long)(PvPNextFreeFight + Root.Server.ServerTimeDelta);

    public override void ResetModel()
    {
        Enemies = [];
        XPPvPFightsToday = 0;
        CanSkipWithVideo = false;
        PvPNextFreeFight = 0;
    }
}
