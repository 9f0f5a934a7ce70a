namespace KestroGames.PracticeWorld;

/// <summary>Base of those who carry out one side of a descent, with what can befall the hero anywhere in it.</summary>
abstract class RunRules(Hero me)
{
    protected Hero Me => me;
    protected Run Run => me.Run;
    protected Descent Descent => Run.Descent;
    protected RunCharms Charms => Descent.Charms;
    protected RunGems Gems => Descent.Gems;
    protected RunPrizes Prizes => new(me);
    protected Random Random => me.Realm.Random;

    /// <summary>For how things turn out.</summary>
    protected RunDice Dice => new(Random, Run.Luck);

    /// <summary>For what the dungeon is built of, which no luck changes.</summary>
    protected RunDice Chance => new(Random);

    protected DungeonBuffType AnyBlessing => Chance.Any(RunCharm.Blessings);
    protected DungeonBuffType AnyMishap => Chance.Any(RunCharm.Mishaps);

    /// <summary>Takes life. Who has none left has fallen: he is back before the room's door, rid of his blessings and mishaps.</summary>
    protected bool Survives(double percent)
    {
        Descent.Life.Lose(percent);
        if (Descent.Life.Now > 0) return true;
        Descent.Status = DungeonStatus.Dead;
        Descent.Charms = new();
        Descent.ChallengeWins = 0;
        Descent.Room--;
        Descent.Falls++;
        Run.FellAt = me.Realm.Now;
        return false;
    }

    protected void Heal(double percent) => Descent.Life.Gain(Gems.Scale(DungeonGemOfFateEffect.HealingPower, percent));

    protected void Bless(DungeonBuffType blessing, bool isBig = false) => Receive(RunCharm.Of(blessing, isBig, Gems));

    protected void Curse(DungeonBuffType mishap) =>
        Receive(RunCharm.Of(mishap, isBig: Dice.Inflicts(Gems.Amount(DungeonGemOfFateEffect.DebuffTier2Chance)), Gems));

    protected void Receive(RunCharm charm)
    {
        Charms.Latest = charm.Type;
        if (charm.Type == DungeonBuffType.Potion) Heal(charm.Power);
        else Charms.Add(charm with { Since = Descent.Room });
    }

    /// <param name="count">Negative for keys that are lost.</param>
    protected void FindKeys(int count)
    {
        Descent.Keys = Math.Max(0, Descent.Keys + count);
        Descent.Haul.Keys += Math.Max(0, count);
    }

    protected void SpendKeys(int count)
    {
        Need(Descent.Keys >= count, "need more keys");
        Descent.Keys -= count;
    }

    protected static void Need(bool isSo, string refusal = Refusal.NotPossible)
    {
        if (!isSo) throw new Refusal(refusal);
    }
}
