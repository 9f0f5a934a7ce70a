/*
 * Steps through a list by index and wraps from the last element to the first, so MoveNext fails
 * only on an empty list.
 */
using System.Collections;

namespace KestroGames.Core.UI;

/// <summary>Walks a list round and round. -1 stands before its first element.</summary>
public sealed class CircularEnumerator<T> : IEnumerator<T>
{
    readonly IReadOnlyList<T> list;
    int currentIndex;

    public CircularEnumerator(IReadOnlyList<T> list, int index)
    {
        this.list = list;
        CurrentIndex = index;
    }

    public int CurrentIndex
    {
        get => currentIndex;
        // With three elements 7 becomes 1, while -1 stays -1, so that the next MoveNext lands on
        // 0. An empty list takes the value as it is, since a remainder by zero would throw.
        set => currentIndex = list.Count > 0 ? value % list.Count : value;
    }

    public T Current => list[currentIndex];
    object? IEnumerator.Current => Current;

    public bool MoveNext()
    {
        if (list.Count == 0) return false;
        currentIndex = (currentIndex + 1) % list.Count;
        return true;
    }

    public void Reset() => currentIndex = 0;
    public void Dispose() { }
}
