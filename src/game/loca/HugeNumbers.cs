namespace KestroGames.Varnquist.Loca;

/// <summary>Names of powers of a thousand; the same in every language.</summary>
static class HugeNumbers
{
    const int FirstExponent = 6;

    /// <summary>From a million upwards.</summary>
    static readonly string[] names = """
        Million Billion Trillion Quadrillion Quintillion Sextillion Septillion Octillion Nonillion Decillion Undecillion
        Duodecillion Tredecillion Quattuordecillion Quindecillion Sexdecillion Septendecillion Octodecillion Novendecillion
        Vigintillion Unvigintillion Duovigintillion Tresvigintillion Quattuorvigintillion Quinquavigintillion Sesvigintillion
        Septemvigintillion Octovigintillion Novemvigintillion Trigintillion Untrigintillion Duotrigintillion
        Trestrigintillion Quattuortrigintillion Quinquatrigintillion Sestrigintillion Septentrigintillion Octotrigintillion
        Noventrigintillion Quadragintillion Unquadragintillion Duoquadragintillion Trequadragintillion
        Quattuorquadragintillion Quinquadragintillion Sexquadragintillion Septenquadragintillion Octoquadragintillion
        Novemquadragintillion Quinquagintillion Unquinquagintillion Duoquinquagintillion Trequinquagintillion
        Quattuorquinquagintillion Quinquinquagintillion Sexquinquagintillion Septenquinquagintillion Octoquinquagintillion
        Novemquinquagintillion Sexagintillion Unsexagintillion Duosexagintillion Tresexagintillion Quattuorsexagintillion
        Quinsexagintillion Sexsexagintillion Septensexagintillion Octosexagintillion Novemsexagintillion Septuagintillion
        Unseptuagintillion Duoseptuagintillion Treseptuagintillion Quattuorseptuagintillion Quinseptuagintillion
        Sexseptuagintillion Septenseptuagintillion Octoseptuagintillion Novemseptuagintillion Octogintillion Unoctogintillion
        Duooctogintillion Treoctogintillion Quattuoroctogintillion Quinoctogintillion Sexoctogintillion Septenoctogintillion
        Octooctogintillion Novemoctogintillion Nonagintillion Unnonagintillion Duononagintillion Trenonagintillion
        Quattuornonagintillion Quinnonagintillion Sexnonagintillion Septennonagintillion Octononagintillion
        Novemnonagintillion
        Centillion Uncentillion
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The largest named power of ten that is at most <paramref name="number"/>; below a million 1 without a name.</summary>
    public static (double Power, string Name) UnitOf(double number)
    {
        for (int i = names.Length - 1; i >= 0; i--)
            if (Math.Pow(10, FirstExponent + 3 * i) is var power && power <= number) return (power, names[i]);
        return (1, "");
    }
}
