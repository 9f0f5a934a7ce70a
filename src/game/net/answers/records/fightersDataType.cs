/*
 * Takes the set-up of one fight and writes it into the battle that belongs to the answer's
 * instance ID. The number in the message's name chooses the fight, and the header's two records
 * become its combatants. Each side is then compared with the fight before, to decide whether its
 * combatant is a newcomer for the battle's list of fighters. That comparison needs the earlier
 * fight to be filled already.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The set-up of one fight of a battle.</summary>
public sealed class fightersDataType : AComplexDataType
{
    public override int LongSize => 99;

    [MessageOrder(0, 3, 1)] public long? fighttype;
    [MessageOrder(4, 7, 1)] public long? fightsubtype;
    [MessageOrder(8, 11, 1)] public long? fightsubtypelevel;
    [MessageOrder(12, 15, 1)] public long? fightpicindex;
    [MessageOrder(16, 19, 1)] public long? fightnumber;
    /// <summary>
    /// The 376 bytes hold two records of 47 entries each, which is the LongSize of
    /// fightheaderDataType.
    /// </summary>
    [MessageOrder(20, 395, 2)] public fightheaderDataType?[]? header;

    public void SetFightType(FightType type) => fighttype = (long)type;

    public override void Handle(GameModel model, Response response, string messageName) =>
        AddBattleData(model.Battles, response.InstanceID, messageName);

    /// <summary>Fills one fight of the answer's battle; the message's name says which.</summary>
    void AddBattleData(Battles battles, int responseID, string messageName)
    {
        string number = messageName.Replace("fightheader", "");
        // "fightheader" gives index 0 and "fightheader3" gives 2. A rest that is no number gives
        // -1, and the message is ignored.
        int index = number.Length == 0 ? 0 : int.TryParse(number, out int parsed) ? parsed - 1 : -1;
        if (index < 0) return;
        var battle = battles.GetOrCreateBattle(responseID);
        var fight = battle.GetOrCreateFight(index);
        fight.FightType = fighttype?.ToFightType() ?? fight.FightType;
        fight.FightSubtype = fightsubtype?.ToFightSubtype() ?? fight.FightSubtype;
        fight.FightSubtypeLevel = fightsubtypelevel ?? fight.FightSubtypeLevel;
        fight.PicIndex = (int?)fightpicindex ?? fight.PicIndex;
        // Without exactly two combatants the fight keeps the types set above, but no fighter is
        // listed.
        if (header is not [{ } left, { } right]) return;
        fight.Combatants[0] = left.GetCombatant();
        fight.Combatants[1] = right.GetCombatant();
        // Both combatants must be in place before this loop, since each side also looks at its
        // opponent.
        for (int side = 0; side < 2; side++) TryAddFirstFighter(side, battle, fight, battle.GetFight(index - 1));
    }

    /// <summary>Lists a side's combatant, unless it won the fight before and simply fights on.</summary>
    static void TryAddFirstFighter(int side, Battle battle, Fight fight, Fight? last)
    {
        var own = fight.Combatants[side]!;
        var other = fight.Combatants[1 - side]!;
        var lastOwn = last?.Combatants[side];
        var lastOther = last?.Combatants[1 - side];
        // The mouth is compared along with the ID because a negative one marks a monster and
        // carries its number.
        bool isSame = lastOwn is not null && lastOwn.ID == own.ID && lastOwn.Portrait.Mouth == own.Portrait.Mouth;
        // With no fight before, this is true, so both sides of a first fight are listed. The
        // winner may be noted by ID or by the monster number.
        bool otherWon = lastOther is null || last!.WinnerID == lastOther.ID || last.WinnerID == Math.Abs((long)lastOther.Portrait.Mouth);
        // Fighting on also needs an opponent with full life and no gain of own life: a start at
        // 800 after one at 1000 is skipped, a start at 1000 after 800 is listed anew.
        if (isSame && !otherWon && other.LifeStart >= other.LifeMax && own.LifeStart <= lastOwn!.LifeStart) return;

        bool isMonster = own.Portrait.Mouth < 0;
        // A monster with mouth -5 is listed with ID 5 and no name.
        battle.AddFighters(side, new Fighter
        {
            ID = isMonster ? -own.Portrait.Mouth : (int)(own.ID < 0 ? -own.ID : own.ID),
            Name = isMonster ? "" : own.Name,
            Total = isMonster ? own.Portrait.Brows : 0,
            Number = own.Portrait.Hair,
            IsFirstRound = otherWon,
        });
    }
}
