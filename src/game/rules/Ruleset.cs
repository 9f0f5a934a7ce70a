namespace KestroGames.Varnquist.Models;

/// <summary>An ordered list of conditions, with an optional one that stands above it as a lead line.</summary>
public sealed class Ruleset
{
    public Ruleset(params IReadOnlyList<ConditionData> conditions) => Conditions = conditions;

    public ConditionData? HeaderCondition { get; init; }
    public IReadOnlyList<ConditionData> Conditions { get; }

    public bool HasConditions() => Conditions.Count > 0;

    public bool AreAllTrue() => AreAllTrue(out _);

    /// <param name="lastCondition">On failure, the last condition of the list, whichever failed.</param>
    public bool AreAllTrue(out ConditionData? lastCondition)
    {
        lastCondition = null;
        if (!HasConditions() || (HeaderCondition?.Fulfilled != false && Conditions.All(c => c.Fulfilled))) return true;
        lastCondition = Conditions[^1];
        return false;
    }

    /// <param name="trueCondition">The first condition that holds; null when the header decided.</param>
    public bool OneIsTrue(out ConditionData? trueCondition) => OneIs(true, out trueCondition);

    public bool OneIsFalse() => OneIsFalse(out _);

    public bool OneIsFalse(out ConditionData? falseCondition) => OneIs(false, out falseCondition);

    public bool OneIs(bool goalValue, out ConditionData? first)
    {
        first = null;
        if (!HasConditions()) return false;
        if (HeaderCondition?.Fulfilled == goalValue) return true;
        first = Conditions.FirstOrDefault(c => c.Fulfilled == goalValue);
        return first != null;
    }
}
