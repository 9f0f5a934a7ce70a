namespace KestroGames.Varnquist.View.Components;

/// <summary>What became of one drop.</summary>
public sealed class SlotDropResult
{
    /// <summary>For a drop that waits for nothing.</summary>
    public static SlotDropResult Succeeded => new() { IsSuccess = true, IsCompleted = true };

    /// <summary>For a drop that is turned down at once.</summary>
    public static SlotDropResult Failed => new() { IsCompleted = true };

    public bool IsSuccess { get; set; }
    public bool IsCompleted { get; set; }

    public void MarkSuccess() => IsSuccess = IsCompleted = true;

    public void MarkFailed() => IsCompleted = true;
}
