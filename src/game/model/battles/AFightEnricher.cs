namespace KestroGames.Varnquist.Models;

/// <summary>
/// Completes a battle for its replay, once: who stands where, what each blow changed, and when the classes' forms and effects begin and end.
/// Combatants count as in the fight: 0 for the attacker, 1 for the defender.
/// </summary>
public abstract class AFightEnricher(GameModel model, Battle battle) : IFightEnricher
{
    readonly FightRound?[] lastTurns = new FightRound?[2];

    protected Battle Battle => battle;
    protected Fight Fight { get; private set; } = new();
    protected int FightIndex { get; private set; }
    protected int RoundIndex { get; private set; }
    protected FightRound Round { get; private set; } = new();

    protected int AttackerIndex => Round.AttackerID == Fight.Combatants[0]!.ID ? 0 : 1;

    public void EnrichBattle()
    {
        battle.SwapSides = battle.FightType == FightType.Battle && !battle.IsFromElsewhere
            && model.Guilds.HasOwnGuild && battle.GuildIDs[1] == model.Guilds.OwnGuildID;
        FightRound? before = null;
        for (FightIndex = 0; battle.TryGetFight(FightIndex, out var fight); FightIndex++)
        {
            Fight = fight;
            fight.ShowDefenderLeft = battle.SwapSides;
            if (fight.Combatants.Contains(null))
            {
                Log.Error($"Fight {FightIndex} lacks a combatant");
                continue;
            }
            for (RoundIndex = 0; fight.TryGetRound(RoundIndex, out var round); RoundIndex++, before = round)
            {
                Round = round;
                round.IsLeftAttack = round.AttackerID == fight.LeftCombatant!.ID;
                Begin(round);
                for (int i = 0; i < 2; i++) lastTurns[i] = Continues(i) ? before : null;
                for (int i = 0; i < 2; i++) Follow(i, LastState(i));
                SetLifeChanges();
                ApplyClassRules(fight.Combatants[AttackerIndex]!, fight.Combatants[1 - AttackerIndex]!);
            }
        }
    }

    /// <summary>Before anything of a round is read.</summary>
    protected virtual void Begin(FightRound round) { }

    /// <summary>Takes a combatant over from its state of the round before; there is none for one who has just come.</summary>
    protected abstract void Follow(int combatant, CombatantState? last);

    protected abstract void SetLifeChanges();
    protected abstract void ApplyClassRules(Combatant attacker, Combatant defender);

    protected CombatantState StateOf(int combatant, FightRound round) =>
        round.AttackerID == Fight.Combatants[combatant]!.ID ? round.AttackerState : round.DefenderState;

    protected CombatantState? LastState(int combatant) => lastTurns[combatant] is { } last ? StateOf(combatant, last) : null;

    /// <summary>Magic ends what the other classes have called, but not a druid's forms.</summary>
    protected bool FacesMage(int combatant) => Fight.Combatants[1 - combatant]!.Class == Class.Mage && Fight.Combatants[combatant]!.Class != Class.Druid;

    /// <summary>A winner carries his state into the next fight.</summary>
    bool Continues(int combatant) => RoundIndex > 0
        || (!battle.IsTimeMachineBattle && battle.TryGetFight(FightIndex - 1, out var previous) && previous.WinnerID == Fight.Combatants[combatant]!.ID);
}
