namespace KestroGames.Varnquist.Models;

/// <summary>The own pets, with their duels and habitats.</summary>
public sealed class OwnPetsData(GameModel root) : PetsData(root)
{
    const int Elements = 5;
    const int MaxLevel = 100;
    const int MaxLevelAfterHabitats = 200;

    public PetType PetsDefenseType { get; set; }
    public long PvPEnemyID { get; set; }
    public long PvPEnemyLevelTotal { get; set; }
    public long PvPEnemyPetCount { get; set; }
    public bool WaterAttackStatus { get; set; }
    public bool LightAttackStatus { get; set; }
    public bool EarthAttackStatus { get; set; }
    public bool ShadowAttackStatus { get; set; }
    public bool FireAttackStatus { get; set; }
    public long NextFreePvPFight { get; set; }
    public long PvPEnemyPetRerollDate { get; set; }
    public int LastHatchIndex { get; set; }

    /// <summary>Progress in the habitat of each element.</summary>
    public int[] Dungeon { get; set; } = [];

    public int[] DungeonEnemyLevels { get; set; } = [];

    /// <summary>Who follows the pets hears of the own ones, whichever character is in the game.</summary>
    public override void Changed()
    {
        base.Changed();
        Root.Pets.Changed();
    }

    public bool CanPvPAttack => PVPFightsDone() < Elements;

    /// <summary>Each element duels once.</summary>
    public int PVPFightsDone() =>
        new[] { WaterAttackStatus, LightAttackStatus, EarthAttackStatus, ShadowAttackStatus, FireAttackStatus }.Count(done => done);

    public double PvPSecondsLeft => NextFreePvPFight - Root.Server.EstimatedServerTime;
    public bool HasFreePvPTry => Root.Server.EstimatedServerTime >= NextFreePvPFight;
    public bool FinishedAllHabitats => Dungeon.Count(level => level >= Pet.PetsPerElement) >= Elements;

    public List<(Pet Pet, Unlock Egg)> GetPetsWithEgg() =>
        [.. from pet in Pets.Values let egg = pet.GetEgg() where egg != null select (pet, egg)];

    public List<(Pet Pet, Unlock Egg)> GetPetsWithEgg(PetType petType) => [.. GetPetsWithEgg().Where(p => p.Pet.Type == petType)];
    public PetType GetPetTypeWithEgg() => GetPetsWithEgg().Select(p => p.Pet.Type).DefaultIfEmpty(PetType.Shadow).Min();

    /// <summary>The first pet that neither lives with the player nor waits in an egg, or -1.</summary>
    public int GetNextUnownedPet() => Pets.Values.FirstOrDefault(p => !p.IsOwned && !p.HasEgg)?.ID ?? -1;

    /// <summary>Pets grow further once every habitat is won.</summary>
    public bool CanFeed(int petIndex) => GetPet(petIndex).Level < (FinishedAllHabitats ? MaxLevelAfterHabitats : MaxLevel);

    /// <summary>How many fruits one feeding takes.</summary>
    public int GetCountFruitsToFeed(int petIndex)
    {
        if (!Root.Settings.PetsMultiFeedActive) return 1;
        var pet = GetPet(petIndex);
        int feedsLeft = Root.Pets.MaxFruitFeedCount - pet.Status;
        int levelsLeft = (FinishedAllHabitats ? MaxLevelAfterHabitats : MaxLevel) - pet.Level;
        return Math.Min((int)Root.Ressources.Fruits.ElementAtOrDefault((int)pet.Type), Math.Min(feedsLeft, levelsLeft));
    }

    public override void ResetModel()
    {
        PetsDefenseType = PetType.Shadow;
        Dungeon = DungeonEnemyLevels = [];
        LastHatchIndex = 0;
        base.ResetModel();
    }
}
