namespace KestroGames.PracticeWorld;

/// <summary>
/// What other features add to a hero's figures and pay. A feature's part implements <see cref="IGivesBonuses"/> and adds its share; from here it
/// reaches the save, the look-up, the companions and the fights.
/// </summary>
sealed class Bonuses
{
    /// <summary>Points on each attribute, which count like bought ones. Companions do not share them.</summary>
    public int AttributePoints { get; set; }

    /// <summary>Percent on strength, dexterity, intelligence, constitution and luck, after equipment and potions. The sheet calls it the pets'.</summary>
    public int[] Attribute { get; } = new int[Character.Attributes];

    /// <summary>Percent. The sheet calls it the portal's.</summary>
    public int Life { get; set; }

    /// <summary>Percent on every hit. The sheet calls it the guild portal's.</summary>
    public int Damage { get; set; }

    /// <summary>The level of the gladiator, who makes critical hits harder.</summary>
    public int Gladiator { get; set; }

    /// <summary>Percent on the gold of quests and expeditions.</summary>
    public double QuestGold { get; set; }

    /// <summary>Percent on their experience.</summary>
    public double QuestExperience { get; set; }
}

/// <summary>A part that makes its hero stronger or better paid.</summary>
interface IGivesBonuses
{
    /// <summary>Must not ask for the hero's figures: they are being made of this.</summary>
    void AddTo(Bonuses bonuses);
}

partial class Hero
{
    public Bonuses Bonuses
    {
        get
        {
            var bonuses = new Bonuses();
            foreach (var part in Parts.OfType<IGivesBonuses>()) part.AddTo(bonuses);
            return bonuses;
        }
    }
}
