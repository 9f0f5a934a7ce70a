namespace KestroGames.Varnquist.View.Components;

/// <summary>The colours in which a character's values tell where they come from.</summary>
public static class PlayerViewExtensions
{
    static readonly Color plainInk = Color.Parse("#3A2415");

    static VQFontColorConstants Colors => ColorProvider.FontColors;

    /// <summary>An attribute shows in the colour of the potion that raises it.</summary>
    public static Color GetAttributeColor(this Player player, AttributeType attribute)
    {
        var potion = player.GetPotion(attribute);
        int petModifier = player.Root.Pets.GetPets(player.Identity)?.Bonus.ElementAtOrDefault((int)attribute.ToPetType()) ?? 0;
        int classBonus = CalculatedStats.GetClassBonus(player.Stats, player.Class, petModifier, potion?.Power ?? 0, attribute);
        return CalculatedStats.GetPotionBonus(player.Stats, player.Class, potion, petModifier, attribute, classBonus) > 0
            ? GetPotionColor(attribute)
            : Colors.White;
    }

    public static Color GetSecondaryAttributeColor(this Player player, AttributeType attribute) =>
        attribute == AttributeType.Constitution && player.HealthPotionBoost >= 1 ? Colors.PotionColor : Colors.CharacterSecondaryStatsColor;

    public static Color GetPotionColor(AttributeType attribute) => VQFontColorConstants.GetBuffColor(attribute);

    /// <summary>On paper a value that nothing raises is written in plain ink, and the other colours are darkened.</summary>
    public static void SetValueColor(this KestroText text, Color color)
    {
        bool isPlain = color == Colors.White || color == Colors.Default || color == Colors.CharacterSecondaryStatsColor;
        text.Color = !text.OnPaper ? color : isPlain ? plainInk : PaperInk.For(color);
    }
}
