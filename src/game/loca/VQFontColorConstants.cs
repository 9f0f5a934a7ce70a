/*
 * Holds a palette of text colours and two lookups that pick from it by gem number or attribute.
 * The colours can be set just while the object is created, so another palette overrides some of
 * them in an object initializer and keeps the defaults for the rest. The static lookups read the
 * palette in ColorProvider.FontColors, not a particular instance. Green is decided at each read:
 * with RedGreenAccessibility on, its getter returns Intelligence, otherwise its own value, so
 * reading it needs a current game model.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>The colours of texts, made for dark ground such as tool tips.</summary>
public sealed class VQFontColorConstants
{
    public Color Default { get; init; } = Color.Parse("#F0C042");
    public Color CharacterValueColor { get; init; } = Color.Parse("#FFF0CC");
    public Color CharacterSecondaryStatsColor { get; init; } = Color.Parse("#E7CF9C");
    public Color Description { get; init; } = Color.Parse("#F4E3BC");
    public Color DescriptionHighlight { get; init; } = Color.Parse("#FFD66B");
    public Color Disabled { get; init; } = Color.Parse("#B3A48A");
    public Color DisabledDark { get; init; } = Color.Parse("#7D705C");
    public Color Boost { get; init; } = Color.Parse("#8FD45A");
    public Color EpicQuote { get; init; } = Color.Parse("#C79BE0");
    public Color BasicEquipmentName { get; init; } = Color.Parse("#FFE58F");
    public Color EpicEquipmentName { get; init; } = Color.Parse("#D9A7F0");
    public Color LegendaryEquipmentName { get; init; } = Color.Parse("#FF9E4A");
    public Color BlacksmithUpgrade { get; init; } = Color.Parse("#6FC8E8");
    public Color Strength { get; init; } = Color.Parse("#F08A6A");
    public Color Dexterity { get; init; } = Color.Parse("#9BD65C");
    /// <summary>
    /// Also stands in for Green when the accessibility setting is on, so it has to stay easy to
    /// tell from Red.
    /// </summary>
    public Color Intelligence { get; init; } = Color.Parse("#7FB6F5");
    public Color Constitution { get; init; } = Color.Parse("#F2B04C");
    public Color Luck { get; init; } = Color.Parse("#E6DC5A");
    public Color AllAttributes { get; init; } = Color.Parse("#F2F2F2");
    /// <summary>
    /// Starts with the same value as LegendaryEquipmentName but is set separately; changing one
    /// leaves the other.
    /// </summary>
    public Color Legendary { get; init; } = Color.Parse("#FF9E4A");
    public Color GuildInactive { get; init; } = Color.Parse("#9C8F7C");
    public Color PotionColor { get; init; } = Color.Parse("#8FD45A");
    /// <summary>
    /// Given in parts from 0 to 1: 0.31, 0.72 and 0.98 of 255 are about 79, 184 and 250, or
    /// #4FB8FA.
    /// </summary>
    public Color BlacksmithActionColor { get; init; } = new(0.31f, 0.72f, 0.98f);
    public Color Red { get; init; } = Color.Parse("#F0604A");
    public Color RedLight { get; init; } = Color.Parse("#FF9A86");
    /// <summary>Blue for those who cannot tell it from red.</summary>
    public Color Green { get => GameModelManager.CurrentGameModel.Settings.RedGreenAccessibility ? Intelligence : field; init; } = Color.Parse("#7FCF4E");
    public Color GuildGreen { get; init; } = Color.Parse("#5FA83C");
    public Color Grey { get; init; } = Color.Parse("#C9BBA2");
    public Color White { get; init; } = Color.White;
    public Color TabHighlightColor { get; init; } = Color.Parse("#FFF3B8");
    /// <summary>
    /// The buff colours of the five attributes begin equal to the attribute colours but do not
    /// follow them, so a palette that changes Strength must set this one too if they are to match.
    /// </summary>
    public Color StrengthBuff { get; init; } = Color.Parse("#F08A6A");
    public Color DexterityBuff { get; init; } = Color.Parse("#9BD65C");
    public Color IntelligenceBuff { get; init; } = Color.Parse("#7FB6F5");
    public Color ConstitutionBuff { get; init; } = Color.Parse("#F2B04C");
    public Color LuckBuff { get; init; } = Color.Parse("#E6DC5A");
    public Color LifeBuff { get; init; } = Color.Parse("#FF8FA8");
    /// <summary>
    /// Computed from Red at each read, so it follows a palette's own Red and cannot be set by
    /// itself.
    /// </summary>
    public Color Error => Red;

    public static Color SetColorForGem(int gemType)
    {
        var colors = ColorProvider.FontColors;
        // Gems 1 to 5 take the colours of the attributes, 6 that for all of them and 7 the
        // legendary one. Any other number gives white rather than an error.
        return gemType switch
        {
            1 => colors.Strength,
            2 => colors.Dexterity,
            3 => colors.Intelligence,
            4 => colors.Constitution,
            5 => colors.Luck,
            6 => colors.AllAttributes,
            7 => colors.Legendary,
            _ => Color.White,
        };
    }

    public static Color GetBuffColor(AttributeType attribute)
    {
        var colors = ColorProvider.FontColors;
        // Unlike the gem lookup, this throws for an attribute without a buff colour, so a new
        // attribute needs an arm here before it is shown as a buff.
        return attribute switch
        {
            AttributeType.Strength => colors.StrengthBuff,
            AttributeType.Dexterity => colors.DexterityBuff,
            AttributeType.Intelligence => colors.IntelligenceBuff,
            AttributeType.Constitution => colors.ConstitutionBuff,
            AttributeType.Luck => colors.LuckBuff,
            AttributeType.Life => colors.LifeBuff,
            _ => throw new ArgumentOutOfRangeException(nameof(attribute)),
        };
    }
}
