using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.ScrapbooksModel;

namespace KestroGames.Varnquist.Bench;

static class ModelFigures
{
    static readonly Ruleset[] rulesets =
    [
        .. typeof(Rulesets).GetFields().Where(f => f.FieldType == typeof(Ruleset)).Select(f => (Ruleset)f.GetValue(null)!),
        .. DungeonsRulesets.DungeonCardUnlockRulesets.Values,
        .. DungeonsRulesets.LightDungeonUnlockRulesets.Values,
        .. DungeonsRulesets.ShadowDungeonUnlockConditions.Values,
    ];

    /// <summary>Half of everything is found.</summary>
    static readonly bool[] found = [.. Enumerable.Range(0, 4232).Select(i => i % 2 == 0)];

    /// <summary>A character with data in every part of the model.</summary>
    static readonly Lazy<GameModel> model = new(() =>
    {
        WireFigures.AnswerLogin();
        GameModelManager.CurrentGameModel.Scrapbooks.FoundCollectionThings = found;
        return GameModelManager.CurrentGameModel;
    });

    /// <summary>The book with the longest chapter, laid out anew.</summary>
    [Figure("album.chapter", "ms", Repeat = 100)]
    static void LayOutBook() => model.Value.Scrapbooks.GetBook(ScrapbookVolumeType.Weapons, isEpic: false)!.GeneratePages(found);

    /// <summary>A new list of flags: counted, and all seven books laid out.</summary>
    [Figure("album.update", "ms", Repeat = 20)]
    static void UpdateAlbum() => model.Value.Scrapbooks.FoundCollectionThings = found;

    /// <summary>Every condition of every rule set, as when the whole menu refreshes.</summary>
    [Figure("rules.all", "ms", Repeat = 100)]
    static void AskEveryRule()
    {
        _ = model.Value;
        foreach (var condition in rulesets.SelectMany(r => r.Conditions)) _ = condition.Fulfilled;
    }

    [Figure("model.tick", "ms", Repeat = 1000)]
    static void Tick() => model.Value.DoUpdate();
}
