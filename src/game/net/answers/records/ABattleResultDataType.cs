/*
 * Declares the nine leading entries that battle results share and copies those that arrived into a
 * battle. Derived records call SetResult with the answer's ID and get the battle back to add their
 * own part.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>What the results of battles begin with.</summary>
public abstract class ABattleResultDataType : AComplexDataType
{
    /// <summary>
    /// Positions count bytes, four to an entry, so bytes 12 to 15 are the fourth entry.
    /// </summary>
    [MessageOrder(0, 3, 1)] public long? won;
    [MessageOrder(4, 7, 1)] public long? fightnr;
    [MessageOrder(8, 11, 1)] public long? gold;
    [MessageOrder(12, 15, 1)] public long? exp;
    [MessageOrder(16, 19, 1)] public long? coins;
    [MessageOrder(20, 23, 1)] public long? honor;
    [MessageOrder(24, 27, 1)] public long? grouphonor;
    [MessageOrder(28, 31, 1)] public long? rankold;
    [MessageOrder(32, 35, 1)] public long? ranknew;

    /// <summary>Writes these fields into the battle of an answer.</summary>
    protected Battle SetResult(Battles battles, int responseID)
    {
        var battle = battles.GetOrCreateBattle(responseID);
        // A field that was not sent is null and keeps the battle's former value.
        battle.Won = won is { } sent ? ResponseHelper.AsBool(sent) : battle.Won;
        battle.Gold = gold ?? battle.Gold;
        battle.XP = exp ?? battle.XP;
        battle.Mushrooms = coins ?? battle.Mushrooms;
        battle.Honor = honor ?? battle.Honor;
        battle.GroupHonor = grouphonor ?? battle.GroupHonor;
        battle.OldRank = rankold ?? battle.OldRank;
        battle.NewRank = ranknew ?? battle.NewRank;
        return battle;
    }
}
