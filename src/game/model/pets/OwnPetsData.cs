namespace KestroGames.Varnquist.Models;

/// <summary>The own pets, with their duels and habitats.</summary>
public sealed class OwnPetsData(GameModel root) : PetsData(root)
{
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

    public bool CanPvPAttack => default; // shell
    public int PVPFightsDone() => default; // shell
    public double PvPSecondsLeft => NextFreePvPFight - Root.Server.EstimatedServerTime;
    public bool HasFreePvPTry => Root.Server.EstimatedServerTime >= NextFreePvPFight;
    public bool FinishedAllHabitats => default; // shell
    public List<(Pet Pet, Unlock Egg)> GetPetsWithEgg() => []; // shell
    public List<(Pet Pet, Unlock Egg)> GetPetsWithEgg(PetType petType) => []; // shell
    public PetType GetPetTypeWithEgg() => default; // shell
    public int GetNextUnownedPet() => default; // shell
    public int GetCountFruitsToFeed(int petIndex) => default; // shell

    public override void ResetModel() => base.ResetModel(); // shell
}
