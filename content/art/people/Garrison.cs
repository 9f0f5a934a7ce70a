/*
 * Turns a unit's name and rank into a dressed and posed Somebody, which the caller still has to
 * draw. An unknown unit becomes a warrior.
 */
namespace KestroGames.Content;

/// <summary>Soldiers, mages and archers of a fortress; each of the ten ranks has better cloth and metal.</summary>
static class Garrison
{
    /// <summary>
    /// Indexed by rank together with Trims, so both need an entry for each rank; ranks outside 0 to
    /// 9 throw.
    /// </summary>
    static readonly uint[] Cloths = [0x8A7A5A, 0x7A5A3A, 0x4F7F4A, 0x2F7F79, 0x3F6FA8, 0x5A4AA0, 0x8A3A8A, 0xA8342E, 0x2A3A5A, 0x6A1E2E];
    static readonly uint[] Trims = [0xB08A5A, 0xC8945A, 0xB4BEC8, 0xB4BEC8, 0xD8E0E8, 0xD8B050, 0xF0C042, 0xF0C042, 0xF8DC80, 0xFFF0B0];

    public static Somebody Create(Figure figure, string unit, int rank)
    {
        var face = FaceFeatures.Of(figure.Dice, (Race)(rank % 4), figure.Dice.Chance("woman", .4));
        return unit switch
        {
            "mage" => new MageOutfit(figure, face, Cloths[rank], Trims[rank]) { Pose = Pose.Cast },
            "archer" => new ScoutOutfit(figure, face, Cloths[rank], Trims[rank]) { Pose = Pose.Aim },
            _ => new WarriorOutfit(figure, face, Cloths[rank], Trims[rank]) { Pose = rank % 2 == 0 ? Pose.Ready : Pose.Over },
        };
    }
}
