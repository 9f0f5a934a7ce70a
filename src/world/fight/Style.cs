namespace KestroGames.PracticeWorld;

/// <summary>What a class does in a fight beyond hitting and being hit. One for each side of each duel.</summary>
class Style
{
    protected Duel Duel { get; private set; } = null!;
    protected Side Me { get; private set; } = null!;

    /// <summary>The most percent that armour takes off, beside the class's own limit.</summary>
    public virtual int ReductionLimit => 100;

    public static Style For(Duel duel, Side side)
    {
        // A mage breaks every other spell and trick.
        bool isBroken = side.Foe.Fighter.Class == Class.Mage;
        var style = side.Fighter.Class switch
        {
            Class.Assassin => new AssassinStyle(),
            Class.Warlock => new BattleMageStyle(),
            Class.Scout => new ScoutStyle(),
            _ when isBroken => new Style(),
            Class.Druid => new DruidStyle(),
            Class.Warrior => new WarriorStyle(),
            Class.Berserker => new BerserkerStyle(),
            Class.DemonHunter => new DemonHunterStyle(),
            Class.Bard => new BardStyle(),
            Class.Necromancer => new NecromancerStyle(),
            Class.Paladin => new PaladinStyle(),
            _ => new Style(),
        };
        style.Duel = duel;
        style.Me = side;
        return style;
    }

    /// <summary>What one class has over another. Monsters know nothing of it.</summary>
    public static float Against(Fighter attacker, Fighter defender) => attacker.IsMonster ? 1 : 1 + (attacker.Class, defender.Class) switch
    {
        (Class.Mage, Class.Paladin) => MageHelper.PaladinBonusDamagePercentage,
        (Class.Paladin, Class.Mage) => PaladinHelper.MageBonusDamagePercentage,
        (Class.Druid, Class.Mage) => DruidHelper.DamageBonusMage,
        (Class.Druid, Class.DemonHunter) => DruidHelper.DamageBonusDemonHunter,
        (Class.Necromancer, Class.DemonHunter) => NecromancerHelper.DemonHunterDamageBonus,
        _ => 0,
    } / 100;

    /// <summary>Before the first blow.</summary>
    public virtual void Begin() { }

    public virtual void Turn() => Duel.Strike(Me, new Blow());

    /// <summary>May turn a blow away; never asked when magic strikes.</summary>
    public virtual DefenderActionType Defend(ref float damage) => DefenderActionType.None;

    /// <summary>At the end of one's life.</summary>
    public virtual void Fall() { }

    protected static DefenderActionType Avoid(ref float damage, DefenderActionType how)
    {
        damage = 0;
        return how;
    }
}

sealed class WarriorStyle : Style
{
    public override DefenderActionType Defend(ref float damage) =>
        Me.Fighter.Second is { Type: ItemType.Shield } shield && Duel.Chance(Math.Min(shield.MinDamage, WarriorHelper.MaxBlockChance))
            ? Avoid(ref damage, DefenderActionType.Blocked) : DefenderActionType.None;
}

sealed class ScoutStyle : Style
{
    public override DefenderActionType Defend(ref float damage) =>
        Duel.Chance(ScoutHelper.EvasionChance) ? Avoid(ref damage, DefenderActionType.Evaded) : DefenderActionType.None;
}
