namespace KestroGames.Varnquist.View.Components;

/// <summary>Converts between the world's dice, which count from 1, and the table's faces, which count from 0.</summary>
public static class DiceDataUtils
{
    public static List<int> ToLocalDiceData(long[] netData) => [.. netData.Take(DiceGameComponent.MaxDiceCount).Select(value => (int)value - 1)];

    /// <summary>The faces of the dice that were thrown again.</summary>
    public static List<int> ToLocalDiceDataWithoutKept(long[] netData, IEnumerable<int> keptDice)
    {
        List<int> unmatched = [.. keptDice];
        return [.. ToLocalDiceData(netData).Where(face => !unmatched.Remove(face))];
    }

    /// <summary>The first roll with 0 for each die that is to be thrown again.</summary>
    public static long[] ToSecondDiceRollRequestData(long[] netDataFirstRoll, IEnumerable<int> keptDice)
    {
        List<int> unmatched = [.. keptDice];
        return [.. netDataFirstRoll.Select(value => unmatched.Remove((int)value - 1) ? value : 0)];
    }

    public static List<int> GetRandomDiceData() =>
        [.. Enumerable.Range(0, DiceGameComponent.MaxDiceCount).Select(_ => Rand.Shared.Range(0, DiceFaces.Directions.Length))];
}
