/*
 * Holds ten indices, one for each part of a design, and redraws the matching layer whenever one is
 * set. Seven choose a sprite through Show, and the three colours tint the shield's mask or the
 * emblem. SetCOA writes them all from a given design, and GetCOA builds a new one from their
 * present values, so changes made here do not reach the arms that were passed in.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Draws a coat of arms from its own copy of the design. Its screen preloads the <see cref="COASprites"/>.</summary>
public sealed class COAView : Component
{
    [Bound] Image helm = null!;
    [Bound] Image supporter = null!;
    [Bound] Image shield = null!;
    [Bound] ColoredImage shieldColorMask = null!;
    [Bound] Image banner = null!;
    [Bound] Image helmet = null!;
    [Bound] Image order = null!;
    [Bound] ColoredImage emblem = null!;
    [Bound] KestroText guildName = null!;

    static COAData Data => GameDataProvider.COAData;

    // One step past the last design or colour is the first, and the other way round.
    public int HelmDesign { get; set => field = Show(helm, COAElementType.Helm, value.Wrap(Data.HelmVariants)); }
    /// <summary>
    /// Show returns the index it was given, so the field stores the same wrapped value that was
    /// drawn.
    /// </summary>
    public int SupporterDesign { get; set => field = Show(supporter, COAElementType.Supporter, value.Wrap(Data.SupporterVariants)); }
    public int BannerDesign { get; set => field = Show(banner, COAElementType.Banner, value.Wrap(Data.BannerVariants)); }
    public int HelmetDesign { get; set => field = Show(helmet, COAElementType.Helmet, value.Wrap(Data.HelmetVariants)); }
    public int OrderDesign { get; set => field = Show(order, COAElementType.Order, value.Wrap(Data.OrderVariants)); }
    public int EmblemDesign { get; set => field = Show(emblem, COAElementType.Emblem, value.Wrap(Data.EmblemVariants)); }

    public int ShieldDesign
    {
        get;
        set
        {
            field = Show(shield, COAElementType.Shield, value.Wrap(Data.ShieldVariants));
            // The mask takes the index already wrapped for the shield, so the coloured areas
            // always belong to the shield on show.
            Show(shieldColorMask, COAElementType.ShieldColor, field);
        }
    }

    /// <summary>
    /// The inner assignment stores the wrapped index before the colour is looked up with it. Both
    /// shield colours share one mask, in different tints, so setting one leaves the other.
    /// </summary>
    public int ShieldColor1 { get; set => shieldColorMask.Tint2 = Data.GetShieldColor1(field = value.Wrap(Data.Shield1Colors)); }
    public int ShieldColor2 { get; set => shieldColorMask.Tint3 = Data.GetShieldColor2(field = value.Wrap(Data.Shield2Colors)); }
    public int EmblemColor { get; set => emblem.Tint1 = Data.GetEmblemColor(field = value.Wrap(Data.EmblemColors)); }

    public void SetCOA(COA? coa)
    {
        // Without a design, the arms drawn last stay as they are.
        if (coa == null) return;
        HelmDesign = coa.Helm;
        SupporterDesign = coa.Supporter;
        ShieldDesign = coa.Shield;
        BannerDesign = coa.Banner;
        HelmetDesign = coa.Helmet;
        OrderDesign = coa.Order;
        EmblemDesign = coa.Emblem;
        ShieldColor1 = coa.ShieldColor1;
        ShieldColor2 = coa.ShieldColor2;
        EmblemColor = coa.EmblemColor;
    }

    /// <summary>
    /// All ten arguments are ints, so the compiler would not notice two that had changed places.
    /// </summary>
    public COA GetCOA() =>
        new(HelmDesign, SupporterDesign, ShieldDesign, BannerDesign, HelmetDesign, OrderDesign, EmblemDesign, ShieldColor1, ShieldColor2, EmblemColor);

    public void SetGuildName(string name) => guildName.Text = RichText.Escape(name);

    /// <returns>The index.</returns>
    static int Show(Image layer, COAElementType type, int index)
    {
        // If the sprites are not loaded, the layer is left without a picture while the index is
        // still kept; it is drawn only when the design is set again. Hence the need to preload.
        layer.Sprite = ContentManager.GetContent<COASprites>()?.GetCOAElement(type, index);
        return index;
    }
}
