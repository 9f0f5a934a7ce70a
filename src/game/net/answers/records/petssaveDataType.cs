/*
 * Updates the model's own pets: rank and honor, dungeon progress, the level and status of each
 * pet, and the arena opponent. Handle does nothing unless the message concerns the own player and
 * own pet data exists. Most values stay when they are null, but pet status and attack status
 * depend on IsDelta: missing in a delta means unchanged, missing in a full record means 0 or
 * false.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The own pet collection.</summary>
public sealed class petssaveDataType : AComplexDataType
{
    public override int LongSize => 265;

    [MessageOrder(0, 3, 1)] public long? playerid;
    [MessageOrder(4, 7, 1)] public long? fileoffset;
    [MessageOrder(8, 407, 100)] public long?[]? petlevel;
    [MessageOrder(408, 411, 1)] public long? petselected;
    [MessageOrder(412, 415, 1)] public long? petcount;
    [MessageOrder(416, 439, 6)] public long?[]? petbonus;
    [MessageOrder(440, 839, 100)] public long?[]? petstatus;
    [MessageOrder(840, 887, 12)] public long?[]? dungeon;
    [MessageOrder(888, 891, 1)] public long? free2;
    [MessageOrder(892, 923, 8)] public long?[]? petpvpattackstatus;
    [MessageOrder(924, 927, 1)] public long? pvpenemyid;
    [MessageOrder(928, 931, 1)] public long? nextpvpfreefight;
    [MessageOrder(932, 935, 1)] public long? rank;
    [MessageOrder(936, 939, 1)] public long? honor;
    [MessageOrder(940, 943, 1)] public long? pvpenemypetcount;
    [MessageOrder(944, 947, 1)] public long? pvpenemyleveltotal;
    [MessageOrder(948, 951, 1)] public long? pvpenemypetrerolldate;
    [MessageOrder(952, 999, 12)] public long?[]? dungeonenemylevel;
    [MessageOrder(1000, 1019, 5)] public long?[]? attributboost;
    [MessageOrder(1020, 1023, 1)] public long? smithmetal;
    [MessageOrder(1024, 1027, 1)] public long? smitharcane;
    [MessageOrder(1028, 1031, 1)] public long? smithspendcounttoday;
    [MessageOrder(1032, 1035, 1)] public long? smithdatelastspend;
    [MessageOrder(1036, 1055, 5)] public long?[]? fruit;
    [MessageOrder(1056, 1059, 1)] public long? petleveltotal;

    public override void Handle(GameModel model, Response response, string messageName)
    {
        if (IsOwn && model.Pets.Own is { } own) HandlePets(model, own);
    }

    void HandlePets(GameModel model, OwnPetsData own)
    {
        own.PlayerID = playerid ?? own.PlayerID;
        // The rank is kept in two places, the own player and the pet data, and one statement keeps
        // them equal.
        if (rank is { } sent) own.Rank = model.Players.Own.PetsRank = sent;
        own.Honor = honor ?? own.Honor;
        own.Dungeon = DeltaHelper.Merge(own.Dungeon, dungeon, value => (int)value)!;
        own.DungeonEnemyLevels = DeltaHelper.Merge(own.DungeonEnemyLevels, dungeonenemylevel, value => (int)value)!;
        own.Bonus = DeltaHelper.Merge(own.Bonus, petbonus, value => (int)value)!;
        // Either array may be missing, and the other then sets the count. With both missing the
        // comparison with null is false, and no pet is touched.
        for (int i = 0; i < (petlevel ?? petstatus)?.Length; i++)
        {
            // Pets are numbered from 1, so array place 0 belongs to pet 1.
            var pet = own.GetPet(i + 1);
            pet.Level = (int?)petlevel?[i] ?? pet.Level;
            // A full record without a status resets it to 0, while the level above keeps its old
            // value even then.
            pet.Status = (int?)petstatus?[i] ?? (IsDelta ? pet.Status : 0);
            // The stats are out of date from here on, until petsstatsDataType writes them and sets
            // the flag again. Handled the other way round, this would clear the flag of fresh
            // stats.
            pet.HasCurrentStats = false;
        }
        own.PetSelected = petselected ?? own.PetSelected;
        own.PetCount = petcount ?? own.PetCount;
        own.PvPEnemyID = pvpenemyid ?? own.PvPEnemyID;
        own.PvPEnemyLevelTotal = pvpenemyleveltotal ?? own.PvPEnemyLevelTotal;
        own.PvPEnemyPetCount = pvpenemypetcount ?? own.PvPEnemyPetCount;
        own.PvPEnemyPetRerollDate = pvpenemypetrerolldate ?? own.PvPEnemyPetRerollDate;
        own.NextFreePvPFight = nextpvpfreefight ?? own.NextFreePvPFight;
        // Ends the method, so whatever does not depend on the attacks belongs above this line.
        if (petpvpattackstatus is not { } attacks) return;
        own.ShadowAttackStatus = HasAttacked(0, own.ShadowAttackStatus);
        own.LightAttackStatus = HasAttacked(1, own.LightAttackStatus);
        own.EarthAttackStatus = HasAttacked(2, own.EarthAttackStatus);
        own.FireAttackStatus = HasAttacked(3, own.FireAttackStatus);
        own.WaterAttackStatus = HasAttacked(4, own.WaterAttackStatus);

        // A status of 1 means attacked and another number means not. Of the eight places sent, the
        // first five are read, in the order of the calls above.
        bool HasAttacked(int element, bool old) => attacks[element] is { } status ? status == 1 : IsDelta && old;
    }
}
