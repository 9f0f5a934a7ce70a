namespace KestroGames.Core.Tools;

/// <summary>Objects that are used again.</summary>
public sealed class Pool<T>(Func<T> create, Action<T>? onGet = null, Action<T>? onReturn = null) where T : class
{
    readonly List<T> inUse = [];
    readonly Stack<T> free = new();

    public bool HasInstancesInUse => inUse.Count > 0;

    /// <summary>A copy of the list.</summary>
    public List<T> GetInstancesInUse() => [.. inUse];

    public T Get()
    {
        var item = free.Count > 0 ? free.Pop() : create();
        inUse.Add(item);
        onGet?.Invoke(item);
        return item;
    }

    public void Return(T item)
    {
        onReturn?.Invoke(item);
        inUse.Remove(item);
        free.Push(item);
    }

    /// <param name="onlyCallOnReturn">Runs the callback on all objects, free ones too, and moves none.</param>
    public void ReturnAll(bool onlyCallOnReturn = false)
    {
        if (onlyCallOnReturn)
            foreach (var item in inUse.Concat(free).ToArray()) onReturn?.Invoke(item);
        else
            foreach (var item in inUse.ToArray()) Return(item);
    }
}
