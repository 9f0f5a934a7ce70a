namespace KestroGames.Varnquist.View.Components;

/// <summary>Walks through indices whose last is followed by the first.</summary>
static class Ring
{
    /// <summary>The nearest other index that suits, forward for a way of 1 and backward for -1; null when none does.</summary>
    public static int? Next(int start, int way, int count, Func<int, bool> suits)
    {
        for (int steps = 1; steps < count; steps++)
        {
            int index = (start + way * steps + count) % count;
            if (suits(index)) return index;
        }
        return null;
    }
}
