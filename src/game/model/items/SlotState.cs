namespace KestroGames.Varnquist.Models;

/// <summary>Whether an item can take part in what the player is doing, and what its slot shows.</summary>
/// <remarks>Copies share the reasons, but not what the slot shows: whoever sets that needs the state by reference.</remarks>
public struct SlotState(ItemEvaluationContext evaluationContext)
{
    public List<SlotErrorReason> ErrorReasons { get; } = [];
    public SlotInfoState SlotInfoState { get; set; }
    public ItemEvaluationContext EvaluationContext { get; } = evaluationContext;

    public readonly bool HasErrorReasons => ErrorReasons is { Count: > 0 };
    public readonly SlotErrorReason ErrorReason => HasErrorReasons ? ErrorReasons[0] : SlotErrorReason.None;

    public readonly void AddError(SlotErrorReason reason) => ErrorReasons.Add(reason);
}
