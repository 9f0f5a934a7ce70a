namespace KestroGames.PracticeWorld;

/// <summary>A fight of two, blow by blow. Each blow is harder than the one before, so that nobody fights for ever.</summary>
sealed class Duel
{
    const int LongestFight = 200, MostReduction = 95;
    const float Escalation = 0.5f;

    readonly Random random;
    readonly Side left, right;
    readonly List<long> rounds = [];
    int blows;

    /// <param name="opensWithCatapult">A load hits the right side before the first blow.</param>
    public Duel(Fighter left, Fighter right, Random random, bool opensWithCatapult = false)
    {
        this.random = random;
        this.left = new Side(left);
        this.right = new Side(right);
        this.left.Foe = this.right;
        this.right.Foe = this.left;
        foreach (var side in new[] { this.left, this.right }) side.Style = Style.For(this, side);
        if (opensWithCatapult) FireCatapult();
        Run();
    }

    public Fighter Left => left.Fighter;
    public Fighter Right => right.Fighter;
    public long LeftLife => Math.Max(0, left.Life);
    public long RightLife => Math.Max(0, right.Life);
    public bool LeftWon => right.Life <= 0;
    public Fighter Winner => LeftWon ? Left : Right;

    /// <summary>Attacker, his form, action, reaction, the defender's form, both lives, both lists of effects, for each round.</summary>
    public IReadOnlyList<long> Rounds => rounds;

    public bool Chance(float percent) => random.NextSingle() * 100 < percent;

    public int Roll(int below) => random.Next(below);

    /// <summary>It takes a third of a whole life, but never the last of it.</summary>
    void FireCatapult()
    {
        right.Life = Math.Max(1, right.Life - Right.Life / 3);
        Record(left, AttackerActionType.MushroomCatapult);
    }

    void Run()
    {
        int lead = Left.Initiative - Right.Initiative;
        var attacker = (lead == 0 ? Chance(50) : lead > 0) ? left : right;
        attacker.Style.Begin();
        if (attacker.Foe.Life > 0) attacker.Foe.Style.Begin();
        while (left.Life > 0 && right.Life > 0)
        {
            attacker.Style.Turn();
            attacker = attacker.Foe;
        }
    }

    /// <summary>Carries out a blow and whatever the defender has to say to it.</summary>
    public void Strike(Side attacker, Blow blow)
    {
        var own = attacker.Fighter;
        bool isMagic = own.Class == Class.Mage;
        bool isCritical = Chance(blow.CriticalChance ?? own.CriticalChance);
        float damage = Damage(attacker, blow, isMagic) * (isCritical ? blow.CriticalFactor + own.CriticalBonus / 100f : 1);
        var reaction = isMagic ? DefenderActionType.None : attacker.Foe.Style.Defend(ref damage);
        attacker.Foe.Life -= (long)damage;
        Record(attacker, isCritical ? blow.CriticalAction : blow.Action, reaction);
        if (attacker.Foe.Life <= 0) attacker.Foe.Style.Fall();
    }

    /// <summary>Writes down how both stand after an action.</summary>
    public void Record(Side attacker, AttackerActionType action, DefenderActionType reaction = DefenderActionType.None)
    {
        var defender = attacker.Foe;
        rounds.AddRange([
            attacker.Fighter.ID, (long)attacker.Mode, (long)action, (long)reaction, (long)defender.Mode,
            Math.Max(0, attacker.Life), Math.Max(0, defender.Life),
        ]);
        attacker.WriteEffects(rounds);
        defender.WriteEffects(rounds);
    }

    float Damage(Side attacker, Blow blow, bool isMagic)
    {
        var own = attacker.Fighter;
        var other = attacker.Foe.Fighter;
        var (weapon, elements) = blow.IsSecondWeapon ? (own.SecondDamage, own.SecondElementalDamage) : (own.Damage, own.ElementalDamage);
        int main = (int)own.Values.MainAttribute;
        float attribute = Math.Max(own.Attribute[main] - other.Attribute[main] / 2f, own.Attribute[main] / 2f);
        int armour = Math.Min(CalculatedStats.GetDamageReduction(other.Armor, other.Level, other.Class), attacker.Foe.Style.ReductionLimit);
        int reduction = isMagic ? 0 : Math.Min(armour + other.ReductionBonus, MostReduction);
        // Where neither ever hits, the fight still ends.
        float growth = 1 + Escalation * blows++ * (blows > LongestFight ? blows : 1);
        return random.Next(weapon.Min, weapon.Max + 1) * (1 + attribute / 10) * (blow.WeaponFactor ?? own.Values.WeaponDamageFactor) * blow.Factor
            * Style.Against(own, other) * (1 - reduction / 100f) * (1 + own.DamageBonus / 100f) * elements.FactorAgainst(other.Resistance) * growth;
    }
}
