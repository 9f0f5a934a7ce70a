namespace KestroGames.Varnquist.Models;

/// <summary>A guild's coat of arms: a design for each of its parts, and four colours.</summary>
public sealed class COA
{
    const int ElementCount = 7;
    const int ColorCount = 4;

    readonly int[] elements = new int[ElementCount];
    readonly int[] colors = new int[ColorCount];
    readonly COAData data;

    COA(COAData? assets) => data = assets ?? GameDataProvider.COAData;

    /// <summary>Reads the server's text: two hexadecimal digits for each value. What does not exist counts as 0.</summary>
    /// <param name="assets">The designs and colours that there are; the scene's when left out.</param>
    public COA(string? coaStr, COAData? assets = null) : this(assets)
    {
        string text = coaStr ?? "";
        for (int i = 0, start = 0; i < ElementCount + ColorCount && start + 2 <= text.Length; i++, start += 2)
        {
            byte.TryParse(text.AsSpan(start, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out byte value);
            if (i < ElementCount) elements[i] = value < data.CoaElementCount.ElementAtOrDefault(i) ? value : 0;
            else colors[i - ElementCount] = value < data.Colors.Length ? value : 0;
        }
    }

    public COA(int helm, int supporter, int shield, int banner, int helmet, int order, int emblem, int shieldColor1, int shieldColor2, int emblemColor)
        : this((COAData?)null)
    {
        elements = [helm, supporter, shield, banner, helmet, order, emblem];
        colors = [shieldColor1, shieldColor1, shieldColor2, emblemColor];
    }

    /// <summary>The arms of a guild that has chosen none; the same guild always has the same.</summary>
    public COA(int guildID, COAData? assets = null) : this(assets)
    {
        int result = 0;
        for (int i = 0; i < ElementCount; i++) elements[i] = result = GuildRandom(data.CoaElementCount.ElementAtOrDefault(i), result, guildID);
        for (int i = 0; i < ColorCount; i++) colors[i] = result = GuildRandom(data.Colors.Length, result, guildID);
    }

    public int Helm { get => elements[0]; set => elements[0] = value; }
    public int Supporter { get => elements[1]; set => elements[1] = value; }
    public int Shield { get => elements[2]; set => elements[2] = value; }
    public int Banner { get => elements[3]; set => elements[3] = value; }
    public int Helmet { get => elements[4]; set => elements[4] = value; }
    public int Order { get => elements[5]; set => elements[5] = value; }
    public int Emblem { get => elements[6]; set => elements[6] = value; }

    /// <summary>Sent, but never shown.</summary>
    public int Color { get => colors[0]; set => colors[0] = value; }

    public int ShieldColor1 { get => colors[1]; set => colors[1] = value; }
    public int ShieldColor2 { get => colors[2]; set => colors[2] = value; }
    public int EmblemColor { get => colors[3]; set => colors[3] = value; }

    public static int GuildRandom(int count, int lastResult, int guildID)
    {
        int sum = unchecked(lastResult + guildID);
        return Math.Abs(count == 0 ? Math.Max(sum, -int.MaxValue) : sum % count);
    }

    public override string ToString() =>
        data.Parts != ElementCount ? "" : string.Concat(elements.Concat(colors).Select(v => v.ToHex()));
}
