/*
 * Turns a material name into a Material by looking it up in a table that holds, for each name, an
 * effect object and the default values of its keys. The table is built once, when the class is
 * first used, so materials of one name share the same effect and are handed the same dictionary of
 * defaults. Recolour entries hold a function that reads keys from the material it is given and
 * computes a colour matrix from them. A name without an entry is logged and gets the effect and
 * defaults of "Default".
 */
namespace KestroGames.Engine;

/// <summary>The effects that the renderer knows, with the default values of their keys. Keys that only tell where a texture lies are accepted
/// and ignored: the renderer knows it.</summary>
public static class Materials
{
    /// <summary>
    /// White multiplies every channel by 1, so a picture keeps its own colours. Static fields are
    /// initialised from top to bottom: this must stay above the table, which copies it into its
    /// defaults.
    /// </summary>
    static readonly Color own = Color.White;

    /// <summary>
    /// Night divides _Val by 7, so its default gives 7 / 7 = 1, the tint at full strength, and 3.5
    /// gives half of it before rounding. Gray halves its brightness: 1.75 * 0.5 = 0.875. Solid
    /// computes alpha as 3a - 2: 1 stays 1, and two thirds falls to 0.
    /// </summary>
    static readonly Dictionary<string, (Effect Effect, Dictionary<string, object?> Values)> known = new()
    {
        ["Default"] = (new Recolour(m => ColorMatrix.Tint(m.GetColor("_Color") * Rounded(m, "_Val"))), new() { ["_Val"] = 1f, ["_Color"] = own }),
        // Degrees, and two factors.
        ["Hsv"] = (new Recolour(m => ColorMatrix.Hsv(Rounded(m, "_HueShift"), Rounded(m, "_Sat"), Rounded(m, "_Val"))),
            new() { ["_HueShift"] = 0f, ["_Sat"] = 1f, ["_Val"] = 1f }),
        // 7 is a night without a lamp.
        ["Night"] = (new Recolour(m => ColorMatrix.Join(ColorMatrix.Gray(own, 0.36f),
            ColorMatrix.Tint(new Color(0.42f, 0.53f, 0.98f) * ColorMatrix.Round(m.GetFloat("_Val") / 7)))), new() { ["_Val"] = 7f, ["_Color"] = own }),
        ["Gray"] = (new Recolour(m => ColorMatrix.Gray(m.GetColor("_Color") * ColorMatrix.Round(m.GetFloat("_BrightnessAmount") * 0.5f))),
            new() { ["_BrightnessAmount"] = 1.75f, ["_Color"] = own }),
        ["InactiveBlue"] = (new Recolour(_ => ColorMatrix.Gray(new(0.62f, 0.80f, 0.92f), 0.85f)), []),
        ["InactiveBlueDarker"] = (new Recolour(_ => ColorMatrix.Gray(new(0.36f, 0.50f, 0.62f), 0.85f)), []),
        ["Darken"] = (new Recolour(m => Darken(Rounded(m, "_EffectAmount"))), new() { ["_EffectAmount"] = 1f }),
        // The picture's shape, for flashes.
        ["White"] = (new Recolour(_ => ColorMatrix.Flat(own)), []),
        // Without its shadow and its glow, which are less than two thirds opaque.
        ["Solid"] = (new Recolour(_ => new(1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 3, -2)), []),
        // The picture is a mask: how much of the first colour is its red, of the second its green, of the third its blue.
        ["Tint3"] = (new Recolour(Tints), new() { ["_TintColor1"] = own, ["_TintColor2"] = own, ["_TintColor3"] = own }),
        ["TwoSprites"] = (new TwoSprites(), new()
        {
            ["_MainTex"] = null,
            ["_SecondTex"] = null,
            ["_FirstTintColor"] = own,
            ["_SecondTintColor"] = own,
            ["_Color"] = own,
            ["_UVS"] = null,
            ["_SecondUVS"] = null
        }),
        ["Glint"] = (new Glint(), Shine()),
        ["GlintAlternativeUVs"] = (new Glint(), Shine()),
        ["IdleGameGold"] = (new Glint(ColorMatrix.Gray(new(1.75f, 1.3f, 0.3f), 0.9f)), Shine()),
        ["IdleGamePlatin"] = (new Glint(ColorMatrix.Gray(new(1.25f, 1.5f, 1.75f), 0.92f)), Shine()),
        ["Fade"] = (new Fade(), new() { ["_TargetTex"] = null, ["_Value"] = 0f, ["_Val"] = 1f, ["_SourceTexUV"] = null, ["_TargetTexUV"] = null }),
        ["Bar"] = (new Bar(), new() { ["_Value"] = 1f, ["_Value2"] = 0f, ["_SecondaryBar"] = 0f, ["_Alpha"] = 1f }),
        ["Gradient"] = (new Strips(), new()
        {
            ["_Color1"] = Color.Parse("#4E9A3B"), ["_Color2"] = Color.Parse("#4E9A3B"), ["_Color3"] = Color.Parse("#E2A02E"),
            ["_Color4"] = Color.Parse("#E2A02E"), ["_Color5"] = Color.Parse("#6B5444"), ["_Color6"] = Color.Parse("#6B5444"),
            ["_Pos2"] = 1f, ["_Pos3"] = 1f, ["_Pos4"] = 1f, ["_Pos5"] = 1f,
        }),
        ["Digits"] = (new Digits(), new() { ["_Value"] = 0f, ["_Color"] = Color.Parse("#FFF0CC") }),
        ["Additive"] = (new Additive(), []),
        ["ToiletFlash"] = (new Additive(), []),
        ["WashingFlash"] = (new Additive(), []),
        ["Dissolve"] = (new Dissolve(), new() { ["_Value"] = 0f }),
        ["PortalDot"] = (new Flow(Flow.Portal, Color.Parse("#2A0E3E"), Color.Parse("#A0329E"), Color.Parse("#FFD9A0")), []),
        ["PortalGT"] = (new Flow(Flow.Shine, Color.Parse("#F0902A"), Color.Parse("#FFC052"), Color.Parse("#FFE9A8"), SKBlendMode.Plus), []),
        ["PortalTravelingDungeon"] = (new Flow(Flow.Portal, Color.Parse("#12300E"), Color.Parse("#57A83A"), Color.Parse("#FFF6A8")), []),
        ["Plasma"] = (new Flow(Flow.Plasma, Color.Parse("#063A4A"), Color.Parse("#08B6D2"), Color.Parse("#E8FFFF")), []),
        ["PlasmaUltimate"] = (new Flow(Flow.Plasma, Color.Parse("#2A1250"), Color.Parse("#9864E0"), Color.Parse("#FFE8FF")), []),
        ["RaysWon"] = (new Flow(Flow.Rays, Color.Parse("#C8741E"), Color.Parse("#F0B440"), Color.Parse("#FFF3B8"), SKBlendMode.Plus), []),
        ["RaysLost"] = (new Flow(Flow.Rays, Color.Parse("#30345E"), Color.Parse("#5E74A8"), Color.Parse("#C8DCF6"), SKBlendMode.Plus), []),
    };

    public static IEnumerable<string> Names => known.Keys;

    /// <summary>
    /// The lookup is case-sensitive: "night" does not find "Night".
    /// </summary>
    internal static Material Create(string name)
    {
        if (!known.TryGetValue(name, out var found))
        {
            Log.Error($"no material \"{name}\"");
            // This entry must stay in the table, or an unknown name would throw here instead of
            // being drawn plainly.
            found = known["Default"];
        }
        // The material keeps the name that was asked for, even when it got the fallback's effect.
        return new(name, found.Effect, found.Values);
    }

    /// <summary>
    /// For values used as they are; Night and Gray scale theirs first and round the result.
    /// </summary>
    static float Rounded(Material material, string key) => ColorMatrix.Round(material.GetFloat(key));

    /// <summary>
    /// At 0 the gray share is 0 and the tint factor 1; at 0.5 they are 0.4 and 0.69, at 1 they are
    /// 0.8 and 0.38.
    /// </summary>
    static ColorMatrix? Darken(float amount) => ColorMatrix.Join(ColorMatrix.Gray(own, amount * 0.8f), ColorMatrix.Tint(own * (1 - amount * 0.62f)));

    static ColorMatrix Tints(Material material)
    {
        var a = material.GetColor("_TintColor1");
        var b = material.GetColor("_TintColor2");
        var c = material.GetColor("_TintColor3");
        // Each row of five makes one output channel, so the three colours stand in columns: a pure
        // green mask pixel (0, 1, 0) becomes (b.R, b.G, b.B). The last row keeps the picture's
        // alpha; that of the three colours is not used.
        return new(a.R, b.R, c.R, 0, 0, a.G, b.G, c.G, 0, 0, a.B, b.B, c.B, 0, 0, 0, 0, 0, 1, 0);
    }

    /// <summary>
    /// Builds a new dictionary on each call, so the table's entries that use it do not share their
    /// defaults.
    /// </summary>
    static Dictionary<string, object?> Shine() => new()
    {
        ["_ShineLocation"] = -0.25f, ["_ShineWidth"] = 0.2f, ["_Width"] = 1f, ["_Height"] = 1f,
        ["_OffsetX"] = 0f, ["_OffsetY"] = 0f, ["_FactorX"] = 1f, ["_FactorY"] = 1f, ["_Color"] = own,
    };
}
