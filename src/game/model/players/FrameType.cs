/*
 * Numbers the frames around a portrait; None must stay 0, because Player.ShowFrame takes a number
 * above 0 for a frame.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Frames around a portrait.</summary>
public enum FrameType
{
    None = 0,
    Gold = 1,
    Stream = 2,
    Zen = 3,
    Silver = 4,
    WorldBossGold = 50,
    WorldBossSilver = 51,
    WorldBossBronze = 52,
}
