/*
 * Copies a range of an array into a new one, throwing if it does not fit, or runs an action on
 * each element.
 */
namespace KestroGames.Core.Tools;

public static class ArrayExtensions
{
    public static T[] SubArray<T>(this T[] data, int index, int length) => data.AsSpan(index, length).ToArray();

    public static void ForEach<T>(this T[] data, Action<T> action) => Array.ForEach(data, action);
}
