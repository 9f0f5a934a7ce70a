namespace KestroGames.Core.Tools;

/// <summary>A list as a stack. A missing or empty one gives nothing.</summary>
public static class ListExtensions
{
    public static void Push<T>(this List<T>? list, T element) => list?.Add(element);

    public static T? Peek<T>(this List<T>? list) => list is [.., var last] ? last : default;

    public static T? Pop<T>(this List<T>? list)
    {
        if (list is not [.., var last]) return default;
        list.RemoveAt(list.Count - 1);
        return last;
    }
}
