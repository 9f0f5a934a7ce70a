/*
 * Writes a rich-text listing of a battle into a text field, starting at the current fight and
 * running on through later ones until the battle or the line budget ends. ShowFightData has Write
 * fill one static StringBuilder, to which WriteRound and WriteState append in turn, and then
 * copies the result out. Write clears that shared builder first, so two calls must not overlap.
 * Fights and rounds are zero-based in the rows but one-based in the top line.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Components;

/// <summary>The rounds of a battle in plain words, for developers.</summary>
public static class FightDataHelper
{
    const int RoundsBefore = 7, FirstShortened = 8, FirstAttacker = 50, SecondAttacker = 1000, StateIndent = 70;
    const int LinesOfRound = 3, MostLines = 80, CurrentVersion = 2;

    static readonly StringBuilder builder = new();

    public static void ShowFightData(KestroText text, Battle battle, int currentFightIndex, int currentRoundIndex)
    {
        // The listing is built from scratch at each call, so a hidden text field leaves before
        // that work.
        if (!text.Object.ActiveInHierarchy) return;
        Write(battle, currentFightIndex, currentRoundIndex);
        text.Text = builder.ToString();
    }

    static void Write(Battle battle, int currentFight, int currentRound)
    {
        var first = battle.GetFight(currentFight);
        builder.Clear().Append(CultureInfo.InvariantCulture,
            $"Fight: {currentFight + 1}/{battle.FightAmount}, Round: {currentRound + 1}/{first?.RoundAmount ?? 0} "
            + $"VERSION: <b>{first?.FightVersion ?? 0}</b>\n");
        int lines = 0;
        for (int i = currentFight; battle.TryGetFight(i, out var fight); i++)
        {
            lines++;
            builder.Append(CultureInfo.InvariantCulture,
                $"<color=yellow>{i}: {Describe(fight.Combatants[0])} <color=black><b>-VS-</b></color> {Describe(fight.Combatants[1])}</color>\n");
            // From round 8 on, the current fight is listed from seven rounds back: round 7 starts
            // at 0, round 8 at 1, round 20 at 13. Later fights start at 0.
            int from = i == currentFight && currentRound >= FirstShortened ? currentRound - RoundsBefore : 0;
            for (int number = from; fight.TryGetRound(number, out var round); number++)
            {
                lines += WriteRound(fight, number, round, isCurrent: i == currentFight && number == currentRound);
                // Tested after a whole round, so the count can pass 80: a single fight with
                // three-line rounds stops after 27 of them, at 1 + 27 * 3 = 82.
                if (lines > MostLines) return;
            }
        }
    }

    static string Describe(Combatant? who) => who == null ? "?"
        : $"{who.ID}({RichText.Escape(who.Name)},{who.Class},lvl{who.Level})[hpmax:{Life(who.LifeMax)},start:{Life(who.LifeStart)}]";

    /// <summary>
    /// The last comma in the format divides by a thousand and rounds: 999 stays 999, 1234567
    /// becomes 1,235 K.
    /// </summary>
    static string Life(long life) => Math.Abs(life) < 1000 ? $"{life}" : string.Format(CultureInfo.InvariantCulture, "{0:#,0, K}", life);

    /// <returns>How many lines it takes.</returns>
    static int WriteRound(Fight fight, int number, FightRound round, bool isCurrent)
    {
        bool isFirst = round.AttackerID == fight.Combatants[0]?.ID;
        // The second fighter's answer stays directly below the first one's attack. A gap opens
        // when the first attacks, or when the same one attacks twice running.
        if (isFirst || fight.GetPreviousRound(number)?.AttackerID == round.AttackerID) builder.Append('\n');
        int place = isFirst ? FirstAttacker : SecondAttacker;
        builder.Append(isCurrent ? $"<pos={place}><color=red>{number}:</color> " : $"<pos={place}>{number}: ");
        if (fight.FightVersion < CurrentVersion)
        {
            builder.Append(CultureInfo.InvariantCulture, $"{round.AttackerID} {(int)round.LegacyRawAttackType}");
            if (round.LegacyRawAttackType == AttackType.Buff)
                builder.Append(CultureInfo.InvariantCulture, $"(Q:{round.LegacyRawBuffType},D:{round.LegacyRawBuffDuration})");
            builder.Append($", def. hp: <color=red>{Life(round.LegacyRawDefenderLife)}</color> ");
            // The states are left out for a skipped round, so it counts as one line.
            if (round.LegacySkipAnimation) return 1;
        }
        else builder.Append(CultureInfo.InvariantCulture, $"{round.AttackerID} ");
        builder.Append($"{round.ActionType} -> {round.ReactionType}\n");
        WriteState("Attacker: ", round.AttackerState, place);
        WriteState("Defender: ", round.DefenderState, place);
        return LinesOfRound;
    }

    static void WriteState(string role, CombatantState state, int place)
    {
        builder.Append($"<pos={place + StateIndent}>{role}hp: {Life(state.Life)}");
        if (state.Mode != FightMode.None) builder.Append($" {state.Mode}");
        if (state.Transition != FightTransition.None) builder.Append($" {state.Transition}");
        if (state.StatusEffects.FirstOrDefault() is { } effect)
            builder.Append(CultureInfo.InvariantCulture,
                $" {effect.Type}({effect.EffectSubType}), D: {effect.Duration}/{effect.OriginalBuffDuration} {effect.Transition}");
        builder.Append('\n');
    }
}
