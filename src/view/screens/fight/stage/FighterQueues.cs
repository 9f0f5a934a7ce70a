/*
 * Keeps the waiting lists on both boards in step with the battle. SetUnitPanels fills them at
 * fight 0 and afterwards takes one entry off the loser's side for each fight. It therefore has to
 * be called once per fight and in order, as a skipped or repeated call leaves the lists wrong.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lists on both boards who waits for his turn.</summary>
sealed class FighterQueues(Battle battle, FighterPanel left, FighterPanel right)
{
    /// <summary>Between a name and its place in the queue.</summary>
    const string Quieter = " <color=#D2B67E>";

    /// <summary>From fight to fight, the next one takes the loser's place.</summary>
    public void SetUnitPanels(int fightIndex)
    {
        if (fightIndex == 0)
        {
            Fill(left, battle.LeftFighters, isRight: false);
            Fill(right, battle.RightFighters, isRight: true);
        }
        else if (battle.GetFight(fightIndex - 1) is { RightCombatant: { } opponent } before)
        {
            // A monster may be recorded as winner by its own ID or by the monster number in its
            // portrait's Mouth, so both are compared.
            bool rightWon = before.WinnerID == opponent.ID || before.WinnerID == Math.Abs(opponent.Portrait.Mouth);
            (rightWon ? left : right).RemoveFirstUnit();
        }
        // Goes by all fighters of the side, not by those still waiting, so a list that has run
        // empty stays active.
        left.unitList.Active = battle.LeftFighters.Count > 1;
        right.unitList.Active = battle.RightFighters.Count > 1;
    }

    void Fill(FighterPanel panel, List<Fighter> fighters, bool isRight)
    {
        panel.ClearUnits();
        if (fighters.Count <= 1) return;
        // The first fighter is already on the board, so the first one listed gets number 2.
        int number = 1;
        int known = fighters.Count(fighter => fighter.IsFirstRound);
        foreach (var fighter in fighters.Skip(1).Where(fighter => fighter.IsFirstRound)) Add(GetFighterName(fighter, isRight), fighter);
        if (fighters[^1] is not { IsAdditional: true, IsFirstRound: true } last) return;
        // The last entry stands for further ones that are not in the list. With 4 fighters and a
        // Total of 10, its name is added 6 more times.
        for (int missing = last.Total - fighters.Count; missing > 0; missing--) Add(LocalizeFightAsMonster(last), last);

        void Add(string name, Fighter fighter) =>
            panel.AddUnit($"{name}{Quieter}{LocaProvider.Localize("unit_create_button", $"{++number}", $"{Math.Max(known, fighter.Total)}")}");
    }

    string GetFighterName(Fighter fighter, bool isRight) => IsMonster(fighter, isRight) ? LocalizeFightAsMonster(fighter) : RichText.Escape(fighter.Name);

    static string LocalizeFightAsMonster(Fighter fighter) => LocaProvider.Localize(QuestLocaHelper.MonsterTextID(Math.Abs(fighter.ID)), LocaSettings.FirstPart);

    /// <summary>Monsters come with their number instead of a name, but a player may be called by a number too.</summary>
    bool IsMonster(Fighter fighter, bool isRight)
    {
        // A name that differs from the ID is a player's. If they match, the kind of fight decides,
        // and the order of cases counts: a time machine battle is settled by its own case before
        // Underworld, where the monsters stand on the left.
        if (fighter.Name == "") return true;
        if (fighter.Name != $"{fighter.ID}" && fighter.Name != $"-{fighter.ID}") return false;
        return battle.FightType switch
        {
            var type when type.IsFortAttack() || type.IsPetFight() => true,
            FightType.Battle => false,
            FightType.Raid or FightType.GuildTournamentRaid => isRight,
            _ when battle.IsTimeMachineBattle => isRight,
            FightType.Underworld => !isRight,
            _ => true,
        };
    }
}
