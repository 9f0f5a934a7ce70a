using KestroGames.Varnquist.Models;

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

    /// <summary>Every condition of every rule set, as when the whole menu refreshes.</summary>
    [Figure("rules.all", "ms", Repeat = 100)]
    static void AskEveryRule()
    {
        foreach (var condition in rulesets.SelectMany(r => r.Conditions)) _ = condition.Fulfilled;
    }

    [Figure("model.tick", "ms", Repeat = 1000)]
    static void Tick() => GameModelManager.CurrentGameModel.DoUpdate();
}
