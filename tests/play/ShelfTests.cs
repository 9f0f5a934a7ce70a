/*
 * Loads the sets that are on the shelf as the types their identifiers name, and fails on whatever
 * is logged as an error meanwhile. Identifiers gathers the candidates, two by name and the others
 * by reflection. The loads report back through callbacks, so the test draws frames until as many
 * sets were read as were asked for.
 */
using KestroGames.Content;
using KestroGames.Engine;
using KestroGames.Tests;

namespace KestroGames.Varnquist.Play.Tests;

public class ShelfTests : Fresh
{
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
        foreach (var identifier in Identifiers().Where(identifier => identifier.Type!.GetProperties().Length > 0 && shelves.Contains((identifier.AssetBundle, identifier.AssetName))))
        {
            asked++;
            BundleCache.Load($"package:{identifier.AssetBundle}", identifier.AssetBundle, "", load =>
                load.Bundle!.LoadAsset(identifier.AssetName, identifier.Type!, _ => read++));
        }
        // At most 100 frames of 0.04 seconds, which makes 4 seconds; a set that does not come
        // shows in the comparison of the counts.
        for (var frame = 0; frame < 100 && read < asked; frame++) Main.Frame(.04);
        Assert.Equal("", string.Join("\n", faults));
        Assert.Equal(asked, read);
        // Without this, a filter that lets nothing through would pass with 0 equal to 0.
        Assert.True(asked > 10, $"only {asked} sets");
    }

    static IEnumerable<ContentIdentifier> Identifiers()
    {
        yield return EncounterConfig.ContentIdentifier;
        yield return ElementalSprites.GetContentIdentifier();
        foreach (var type in typeof(ContentIdentifierHelper).Assembly.GetTypes().Where(type => type.Name.EndsWith("Sprites") || type.Name.EndsWith("Assets")))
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
