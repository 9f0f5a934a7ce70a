namespace KestroGames.Core.Models;

/// <summary>Base of every model part. A part lives as long as its root and is reset in place, so that its followers stay.</summary>
/// <typeparam name="T">The root model that owns the part.</typeparam>
public abstract class AModel<T> : IModel where T : class
{
    static int instanceCounter;

    readonly int instanceID;

    protected AModel(T? root)
    {
        Root = root!;
        // Not only the main thread makes parts: a configuration is read ahead of the first start.
        instanceID = Interlocked.Increment(ref instanceCounter);
    }

    public int InstanceID => instanceID;

    /// <summary>The owner; only the root itself has none.</summary>
    public T Root { get; set; }

    public event Action? ModelChangedEvent;

    public override int GetHashCode() => instanceID;

    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public virtual void Changed() => Main.GuardEach(ModelChangedEvent, follower => follower());

    public virtual void UnregisterAll() => ModelChangedEvent = null;

    /// <summary>Returns the part's own state to what it was after construction. Raises nothing.</summary>
    public abstract void ResetModel();
}
