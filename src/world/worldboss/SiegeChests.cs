namespace KestroGames.PracticeWorld;

/// <summary>The chests that the character has earned and not opened yet.</summary>
sealed class SiegeChests
{
    /// <summary>The text that names a parcel with what they held.</summary>
    public const string MailName = "wb_mail_chests";

    const int CatalystsPerFightChest = 5;

    /// <summary>By <see cref="BossChest"/>: what the tables call it, its medals, and how much lies beside them.</summary>
    static readonly (string Type, int Medals, int Size)[] bossChests =
        [(WbChestConfig.ChestParticipation, 20, 1), (WbChestConfig.ChestLastHit, 50, 2), (WbChestConfig.ChestMostDamage, 100, 3)];

    /// <summary>With the part of the next one that is earned already.</summary>
    public double Fight { get; set; }
    /// <summary>By <see cref="BossChest"/>. They wait for midnight, or their dialog would open at every return from the shop.</summary>
    public int[] OfToday { get; set; } = new int[bossChests.Length];
    public int[] Ready { get; set; } = new int[bossChests.Length];

    public void Earn(BossChest chest) => OfToday[(int)chest]++;

    public void HandOver() => (Ready, OfToday) = ([.. Ready.Zip(OfToday, (ready, earned) => ready + earned)], new int[bossChests.Length]);

    public ChestLoot OpenAll(Hero me) => OpenBossChests(OpenFightChests(new ChestLoot(me)));

    public ChestLoot OpenFightChests(ChestLoot loot)
    {
        loot.Open(WbChestConfig.ChestFight, (int)Fight, CatalystsPerFightChest, size: 1);
        Fight %= 1;
        return loot;
    }

    public ChestLoot OpenBossChests(ChestLoot loot)
    {
        foreach (var (chest, count) in bossChests.Zip(Ready)) loot.Open(chest.Type, count, chest.Medals, chest.Size);
        Ready = new int[bossChests.Length];
        return loot;
    }
}
