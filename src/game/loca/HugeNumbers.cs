namespace KestroGames.Varnquist.Loca;

/// <summary>The powers of a thousand as the player's language names them, and as powers of ten above its last name.</summary>
static class HugeNumbers
{
    const int FirstExponent = 6, LastExponent = 306;

    /// <summary>The largest power that is at most <paramref name="number"/>; below a million 1 without a name.</summary>
    public static (double Power, string Name) UnitOf(double number)
    {
        for (int exponent = LastExponent; exponent >= FirstExponent; exponent -= 3)
            if (Math.Pow(10, exponent) is var power && power <= number) return (power, NameOf(exponent));
        return (1, "");
    }

    static string NameOf(int exponent) =>
        LocaProvider.GetRawLoca("huge_numbers").Split(LocaSettings.Separator, StringSplitOptions.TrimEntries)
            .ElementAtOrDefault((exponent - FirstExponent) / 3) ?? $"× 10^{exponent}";
}
