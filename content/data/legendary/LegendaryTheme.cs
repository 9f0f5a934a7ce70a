namespace KestroGames.Content;

/// <summary>One of the eight places that the legendary dungeon can be.</summary>
/// <param name="Tint">What its light does to those who stand in it.</param>
/// <param name="Flames">Hue shift and saturation of its fires, floor by floor.</param>
/// <param name="Bosses">Floor by floor.</param>
sealed record LegendaryTheme(string Name, string Tint, string[] Flames, int[] Bosses, string[] Noises)
{
    const string Plain = "0 1", Green = "-90 0.9", Blue = "185 1", Violet = "100 0.9", Red = "20 1.1", Pale = "0 0.6";

    public static readonly LegendaryTheme[] All =
    [
        new("treat", "#FFF0F4", [Plain, Green, Violet, Red], [5045, 5072, 5044, 5073], ["Drip", "Bat", "Creak", "Rustle", "Scratch"]),
        new("vevuzu", "#FFF4E4", [Plain, Plain, Green, Red], [5159, 5160, 5172, 5168], ["Vevuzu_Bells", "Vevuzu_Hohoho", "Knock", "Creak"]),
        new("wizard", "#FFF6DC", [Plain, Green, Plain, Violet], [5197, 5198, 5199, 5200], ["Wizard_Bunny", "Wizard_Egg", "Wizard_Bells", "Scratch", "Drip"]),
        new("birthday", "#FFF4EC", [Plain, Blue, Violet, Red], [5141, 5143, 5145, 5147], ["Knock", "Rustle", "Drip", "Creak"]),
        new("mmo", "#E8F4FF", [Plain, Plain, Pale, Blue], [5293, 5294, 5295, 5296], ["MMO_SnowSteps", "MMO_JingleBells", "MMO_ChildrenChoir", "Creak"]),
        new("cthulhu", "#DCF0E8", [Plain, Plain, Green, Green], [5297, 5298, 5299, 5300], ["Cthulhu_Tentacle", "Cthulhu_Cape", "Cthulhu_Horror", "Creak"]),
        new("dragontemple", "#FFF0DC", [Plain, Plain, Green, Red], [5340, 5341, 5342, 5343],
            ["DragonTemple_Egg", "DragonTemple_Rabbit", "DragonTemple_Screams", "Drip"]),
        new("holiday", "#FFFFFF", [Plain, Plain, Plain, Plain], [5387, 5388, 5389, 5390],
            ["Holiday_SeaGull", "Holiday_IceCubes", "Holiday_Straw", "Holiday_Ukulele"]),
    ];

    /// <summary>Any of them may turn up in any theme.</summary>
    public static readonly int[] MiniBosses = [5142, 5144, 5146, 5148, 5214, 5215, 5216, 5217, 5226, 5227, 5228, 5229, 5236, 5237, 5238, 5239];

    /// <summary>The folder of its bosses' sounds.</summary>
    public string BossFolder => Name == "treat" ? "diablo" : Name;

    /// <summary>The folder of the narrator's welcome.</summary>
    public string IntroFolder => Name switch { "vevuzu" => "dotgloria", "birthday" => "dotbd", _ => "dot" + Name } + "/intro";
}
