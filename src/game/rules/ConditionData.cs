/*
 * Wraps a test on the game model as delegates, so each reading of a property runs them anew and
 * shows the current state. A condition may also have a prerequisite, which is kept apart from the
 * test itself: callers ask for both.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>A test on the game model, with what the sentence that tells it needs. Nothing is remembered between tests.</summary>
public sealed class ConditionData
{
    readonly Func<bool> conditionCheck;
    readonly Func<bool>? prerequisiteCheck;
    readonly Func<IReadOnlyList<string>>? valueGetter;
    readonly IReadOnlyList<string> locaValues = [];

    /// <summary>
    /// For values that change: the getter runs at each reading of LocaValues.
    /// </summary>
    public ConditionData(Func<bool> conditionCheck, ConditionType type, Func<IReadOnlyList<string>> valueGetter)
    {
        this.conditionCheck = conditionCheck;
        this.valueGetter = valueGetter;
        Type = type;
    }

    /// <summary>
    /// For values fixed at creation, or none at all.
    /// </summary>
    public ConditionData(Func<bool> conditionCheck, ConditionType type, params IReadOnlyList<string> locaValues)
    {
        this.conditionCheck = conditionCheck;
        this.locaValues = locaValues;
        Type = type;
    }

    public ConditionData(Func<bool> conditionCheck, Func<bool> prerequisiteCheck, ConditionType type, params IReadOnlyList<string> locaValues)
        : this(conditionCheck, type, locaValues) => this.prerequisiteCheck = prerequisiteCheck;

    public ConditionType Type { get; }
    /// <summary>
    /// The fixed list serves when there is no getter or it returns null.
    /// </summary>
    public IReadOnlyList<string> LocaValues => valueGetter?.Invoke() ?? locaValues;
    public bool Fulfilled => conditionCheck();
    /// <summary>
    /// Without a prerequisite this is true; HasPrerequisite tells the two cases apart.
    /// </summary>
    public bool PrerequisiteFulfilled => prerequisiteCheck?.Invoke() ?? true;
    public bool HasPrerequisite => prerequisiteCheck != null;

    /// <summary>
    /// Lets a condition stand in an if; the prerequisite is not looked at.
    /// </summary>
    public static implicit operator bool(ConditionData condition) => condition.Fulfilled;
}
