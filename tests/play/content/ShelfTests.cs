using KestroGames.Content;
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

public class ShelfTests : Fresh
{
    public ShelfTests() => Web.RoutesInFrame = true;

    /// <summary>Fields and values that the game's classes do not know would stay unnoticed until somebody misses a picture.</summary>
    [Fact]
    public void Every_set_reads_as_the_type_that_the_game_asks_for()
    {
        ContentSource.Current = new GameContent();
        List<string> faults = [];
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error) faults.Add(text);
        };
        var shelves = Shelf.All.Select(entry => (entry.Bundle, entry.Asset)).ToHashSet();
        int read = 0, asked = 0;
        foreach (var identifier in Identifiers()
            .Where(identifier => shelves.Contains((identifier.AssetBundle, identifier.AssetName))))
        {
            asked++;
            BundleCache.Load($"package:{identifier.AssetBundle}", identifier.AssetBundle, "", load =>
                load.Bundle!.LoadAsset(identifier.AssetName, identifier.Type!, _ => read++));
        }
        for (int frame = 0; frame < 100 && read < asked; frame++) Main.Frame(.04);
        Assert.Equal("", string.Join("\n", faults));
        Assert.Equal(asked, read);
        Assert.True(asked > 10, $"only {asked} sets");
    }

    /// <summary>The expeditions' stories, and the world boss's chests and prices, hold together.</summary>
    [Fact]
    public void Authored_tables_are_whole()
    {
        ContentSource.Current = new GameContent();
        var encounters = Read<EncounterConfig>(EncounterConfig.ContentIdentifier);
        Assert.Equal(Enum.GetValues<EncounterID>().Except([EncounterID.None]), encounters.Encounters.Keys.Order());
        Assert.Equal(Enum.GetValues<EncounterCycleID>().Except([EncounterCycleID.None]), encounters.Cycles.Keys.Order());

        var chests = Read<WbChestConfig>(WbChestConfig.ContentIdentifier).Data.ToLookup(row => (row.ChestType, row.LootSlot));
        foreach (string chest in (string[])
            [WbChestConfig.ChestFight, WbChestConfig.ChestParticipation, WbChestConfig.ChestMostDamage, WbChestConfig.ChestLastHit])
        {
            Assert.NotEqual(RewardType.Void, Assert.Single(chests[(chest, 1)]).RewardType);
            Assert.DoesNotContain(chests[(chest, 2)].DefaultIfEmpty(new()), row => row.RewardType == RewardType.Void);
        }

        var prices = Read<WbUpgradeCostReductionConfig>(WbUpgradeCostReductionConfig.ContentIdentifier);
        Assert.Equal([0.25f, 0.4f, 1f], new[] { 60f, 3600f, WorldBoss.MaxCatapultDurationInSeconds }.Select(prices.GetCostFactor));

        var upgrades = Read<WbItemsMapping>(ContentIdentifierHelper.GetWorldBossItemsMappingIdentifier()).WbUpgradeItems;
        Assert.Equal(4 * 3 * 4,
            upgrades.Where(item => item.Effect != 0 && item.ItemSprite != null).DistinctBy(item => (item.Effect, item.Condition, item.TowerLevel)).Count());
    }

    [Fact]
    public void Each_help_page_has_its_texts()
    {
        ContentSource.Current = new GameContent();
        var pages = Read<InfoScreenConfigList>(new(typeof(InfoScreenConfigList), "scene", nameof(InfoScreenConfigList))).Configs;
        Assert.Equal(Enum.GetValues<InfoType>().Except([InfoType.None]), pages.Select(page => page.Type).Order());
        var tabs = pages.SelectMany(page => page.Tabs).ToList();
        var texts = pages.SelectMany(page => (string[])[page.TitleID, page.TextID]).Concat(tabs.Select(tab => tab.TabNameID))
            .Concat(tabs.SelectMany(tab => tab.Contents).Select(content => content.TextID)).Where(id => id != "").ToHashSet();
        var written = TextFiles.Read("en").Keys.ToHashSet();
        Assert.Empty(texts.Except(written));
        Assert.Empty(written.Where(id => id.HasPrefix("help_")).Except(texts));
    }

    static T Read<T>(ContentIdentifier identifier) where T : class
    {
        T? found = null;
        BundleCache.Load($"package:{identifier.AssetBundle}", identifier.AssetBundle, "",
            load => load.Bundle!.LoadAsset(identifier.AssetName, typeof(T), asset => found = (T?)asset));
        for (int frame = 0; frame < 100 && found == null; frame++) Main.Frame(.04);
        return found!;
    }

    static IEnumerable<ContentIdentifier> Identifiers()
    {
        yield return EncounterConfig.ContentIdentifier;
        yield return WbChestConfig.ContentIdentifier;
        yield return WbUpgradeCostReductionConfig.ContentIdentifier;
        yield return ContentIdentifierHelper.GetWorldBossItemsMappingIdentifier();
        yield return new(typeof(WbEffectInfos), WbEffectInfos.AssetBundlePath, WbEffectInfos.AssetName);
        foreach (var type in new[] { typeof(MountData), typeof(ComicConfigs), typeof(SubEventList), typeof(InfoScreenConfigList) })
            yield return new(type, "scene", type.Name);
        yield return ElementalSprites.GetContentIdentifier();
        foreach (var type in typeof(ContentIdentifierHelper).Assembly.GetTypes().Where(type => type.Name.HasSuffix("Sprites") || type.Name.HasSuffix("Assets")))
        {
            ContentIdentifier? identifier = null;
            try
            {
                identifier = ContentIdentifierHelper.GetIdentifier(type);
            }
            catch (Exception)
            {
                // Loaded under names of their own.
            }
            if (identifier != null) yield return identifier.Value;
        }
    }
}
