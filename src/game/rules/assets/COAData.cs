/*
 * Describes the choices for a coat of arms: how many variants each part has and which colours may
 * be used. The named counts read CoaElementCount by fixed position, so a replaced array must keep
 * the order and have seven entries. Both shield colours and the emblem colour share one palette.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>How many designs each part of a coat of arms has, and the colours.</summary>
public sealed class COAData
{
    /// <summary>Helm, supporter, shield, banner, helmet, order, emblem.</summary>
    public int[] CoaElementCount { get; set; } = [21, 34, 23, 12, 24, 16, 68];

    public Color[] Colors { get; set; } =
    [
        new(0, 0, 1), new(1, 0, 0), new(0.7f, 0, 0.8f), new(0.1f, 0.1f, 0.1f), new(0, 0.6f, 0), new(1, 0.8f, 0), new(0.9f, 0.9f, 0.9f),
        new(0.7f, 0.4f, 0.2f), new(0.5f, 0.5f, 0.5f), new(0.7f, 0, 0), new(0.5f, 0, 0.3f), new(1, 0.6f, 0), new(1, 0.8f, 0.8f),
    ];

    public int Parts => CoaElementCount.Length;
    public int HelmVariants => CoaElementCount[0];
    public int SupporterVariants => CoaElementCount[1];
    public int ShieldVariants => CoaElementCount[2];
    public int BannerVariants => CoaElementCount[3];
    public int HelmetVariants => CoaElementCount[4];
    public int OrderVariants => CoaElementCount[5];
    public int EmblemVariants => CoaElementCount[6];
    public int Shield1Colors => Colors.Length;
    public int Shield2Colors => Colors.Length;
    public int EmblemColors => Colors.Length;

    public Color GetShieldColor1(int index) => GetColor(index);
    public Color GetShieldColor2(int index) => GetColor(index);
    public Color GetEmblemColor(int index) => GetColor(index);

    /// <summary>
    /// Wraps an index past the end: with 13 colours, 13 gives the first and 15 the third. A
    /// negative index or an empty palette throws.
    /// </summary>
    Color GetColor(int index) => Colors[index % Colors.Length];
}
