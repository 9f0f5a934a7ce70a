namespace KestroGames.Varnquist.View.Components;

/// <summary>Which pictures make up the giant of a level: the more have fallen, the better he is armed.</summary>
public static class WbBossLooks
{
    /// <summary>The first giants come in the order of their looks, the later ones mixed.</summary>
    const int OrderedLooks = 5;

    /// <summary>For how many giants the parts have which strengths, from the top part down.</summary>
    static readonly (int AmountOfBosses, int[] BodyPartStrength)[] strengthMapping =
    [
        (10, [1, 1, 1]), (10, [2, 1, 1]), (10, [2, 2, 1]), (10, [2, 2, 2]), (15, [3, 2, 2]), (15, [3, 3, 2]), (15, [3, 3, 3]), (115, [4, 4, 4]),
    ];

    static ContentIdentifier Broken => ContentIdentifierHelper.GetWorldBossBrokenIdentifier();

    public static IReadOnlyList<int> GetStrengthLevels(long bossLevel)
    {
        long killed = bossLevel / WorldBoss.BossLevelsPerKill;
        foreach (var (amount, strengths) in strengthMapping)
        {
            killed -= amount;
            if (killed <= 0) return strengths;
        }
        return strengthMapping[^1].BodyPartStrength;
    }

    /// <summary>What has to be loaded for the present giant.</summary>
    public static ContentIdentifier[] Identifiers(WorldBoss worldBoss, bool forceIncludeDead)
    {
        var sets = worldBoss.TowerLevels.Select(part => SetOf(worldBoss, part));
        return [.. (forceIncludeDead ? sets.Append(Broken) : sets).Distinct()];
    }

    /// <summary>The same level always looks the same. A part whose pictures are not loaded yet is left out.</summary>
    public static IEnumerable<(WbTowerLevel Level, Sprite Sprite)> Parts(WorldBoss worldBoss, bool forceAllDead)
    {
        var dice = new Rand((int)worldBoss.BossLevel);
        long number = (worldBoss.BossLevel - 1) / WorldBoss.BossLevelsPerKill;
        foreach (var part in worldBoss.TowerLevels)
        {
            // Drawn for a broken part too, so that the others keep their looks.
            float luck = dice.Value;
            bool isDead = forceAllDead || part.IsBossDead;
            if (ContentManager.GetContent<WbBossSprites>(isDead ? Broken : SetOf(worldBoss, part)) is not { } set) continue;
            int looks = set.GetMaxForTowerLevel(part.TowerLevel);
            int index = isDead ? 0 : number < OrderedLooks ? (int)number : Math.Min((int)(luck * looks), looks - 1);
            yield return (part.TowerLevel, set.GetSprite(part.TowerLevel, index));
        }
    }

    static ContentIdentifier SetOf(WorldBoss worldBoss, WbTowerLevelData part) => part.IsBossDead ? Broken
        : ContentIdentifierHelper.GetWorldBossPartsIdentifier(GetStrengthLevels(worldBoss.BossLevel)[part.TowerLevel - WbTowerLevel.Top]);
}
