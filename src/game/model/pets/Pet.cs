/*
 * Holds one pet's level, attributes and damage, and exposes them as IStats so that the shared stat
 * code can work with it. The ID alone fixes the element, and the level alone decides ownership.
 * Eggs are not stored here but looked up at each call in the own player's unlocks, even for a pet
 * in another player's collection.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>One of the hundred pets; a pet of level 0 is not owned.</summary>
public sealed class Pet(int id, GameModel gameModel) : IStats
{
    /// <summary>
    /// PetsData builds its ID ranges from this number and Type divides by it, so both change
    /// together.
    /// </summary>
    public const int PetsPerElement = 20;

    public int ID { get; } = id;
    public int Level { get; set; }
    public Class Class { get; set; }
    public int Strength { get; set; }
    public int Dexterity { get; set; }
    public int Intelligence { get; set; }
    public int Constitution { get; set; }
    public int Luck { get; set; }
    public int Armor { get; set; }
    public int StrengthBonus { get; set; }
    public int DexterityBonus { get; set; }
    public int IntelligenceBonus { get; set; }
    public int ConstitutionBonus { get; set; }
    public int LuckBonus { get; set; }
    public int DamageMin { get; set; }
    public int DamageMax { get; set; }

    /// <summary>Fruits eaten today.</summary>
    public int Status { get; set; }

    /// <summary>The stats were fetched.</summary>
    public bool HasCurrentStats { get; set; }

    /// <summary>They were fetched once, and may be a level behind.</summary>
    public bool HasStats => Constitution > 0;

    public int GuildPortalBonus { get; set; }
    public int PlayerPortalBonus { get; set; }
    public GameModel GameModel { get; } = gameModel;

    public StatsType StatsType => StatsType.Pet;
    public int TotalStrength => Strength + StrengthBonus;
    public int TotalDexterity => Dexterity + DexterityBonus;
    public int TotalIntelligence => Intelligence + IntelligenceBonus;
    public int TotalConstitution => Constitution + ConstitutionBonus;
    public int TotalLuck => Luck + LuckBonus;
    public int GetBaseAttribute(AttributeType type) => IStats.Choose(type, Strength, Dexterity, Intelligence, Constitution, Luck);
    public int GetBonus(AttributeType type) => IStats.Choose(type, StrengthBonus, DexterityBonus, IntelligenceBonus, ConstitutionBonus, LuckBonus);
    /// <summary>
    /// Gives 0 for a pet of level 0, since the calculation returns before dividing by the level.
    /// </summary>
    public int DamageReduction => CalculatedStats.GetDamageReduction(Armor, Level, Class);

    /// <summary>The found egg that this pet will hatch from.</summary>
    public Unlock? GetEgg() => GameModel.Players.Own.FeatureUnlocks.FirstOrDefault(u => u.Type == UnlockType.Pet && u.ID == ID);

    public bool HasEgg => GetEgg() != null;
    public bool IsOwned => Level > 0;
    /// <summary>
    /// IDs count from 1, hence the subtraction: 20 gives 19 / 20 = 0, Shadow, and 21 gives 20 / 20
    /// = 1, Light.
    /// </summary>
    public PetType Type => (PetType)((ID - 1) / PetsPerElement);
}
