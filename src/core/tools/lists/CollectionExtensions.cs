using System.Diagnostics.CodeAnalysis;

namespace KestroGames.Core.Tools;

public static class CollectionExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? source) => source == null || !source.Any();

    public static bool None<T>(this IEnumerable<T> source) => !source.Any();
    public static bool None<T>(this IEnumerable<T> source, Func<T, bool> predicate) => !source.Any(predicate);

    /// <summary>A sum of numbers that a server sent. One beyond the range stays at its limit.</summary>
    public static int SumInRange<T>(this IEnumerable<T> source, Func<T, int> value) =>
        (int)Math.Clamp(source.Sum(element => (long)value(element)), int.MinValue, int.MaxValue);

    /// <summary>Each element with a running number.</summary>
    public static void ForEach<T>(this IEnumerable<T> source, Action<T, int> action, int startIndex = 0)
    {
        foreach (var element in source) action(element, startIndex++);
    }
}
