namespace KestroGames.Varnquist.View.Components;

enum PortraitLayer { Body, Hair, Brows, Beard, Eyes, Nose, Ears, Mouth, Special, Special2 }

/// <summary>Which layer of a face lies over which. It differs from race to race: an elf's ears part the hair, a goblin's hair grows behind them.</summary>
static class PortraitLayers
{
    /// <summary>From top to bottom; what is missing is not shown. None where the order does not matter.</summary>
    public static IReadOnlyList<PortraitLayer>? Of(Race race, Gender gender) => (gender == Gender.Female ? female : male).GetValueOrDefault(race);

    static readonly Dictionary<Race, PortraitLayer[]> male = Read("""
        Human   Hair Brows Nose Beard Special Eyes Mouth Ears Body
        Elf     Hair Brows Eyes Nose Beard Mouth Special Ears Body
        Dwarf   Hair Nose Beard Mouth Brows Special Eyes Ears Body
        Gnome   Hair Brows Nose Beard Mouth Special Eyes Ears Body
        Orc     Hair Brows Nose Eyes Beard Mouth Special Ears Body
        DarkElf Ears Hair Brows Special Nose Eyes Beard Mouth Body
        Goblin  Brows Special Nose Eyes Mouth Ears Beard Hair Body
        Demon   Hair Special Brows Eyes Nose Beard Mouth Ears Body
        """);

    static readonly Dictionary<Race, PortraitLayer[]> female = Read("""
        Human   Hair Brows Nose Eyes Mouth Special Ears Body
        Elf     Ears Eyes Hair Brows Nose Mouth Special Body
        Dwarf   Hair Special Nose Brows Eyes Mouth Ears Body
        Gnome   Hair Brows Nose Special Eyes Mouth Ears Body
        Orc     Hair Brows Nose Mouth Eyes Special Ears Body
        DarkElf Ears Hair Special Brows Nose Eyes Mouth Body
        Goblin  Nose Hair Brows Eyes Mouth Special Ears Body
        Demon   Hair Special2 Special Beard Brows Eyes Nose Mouth Ears Body
        """);

    static Dictionary<Race, PortraitLayer[]> Read(string table) => table.Split('\n')
        .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        .ToDictionary(words => Enum.Parse<Race>(words[0]), words => words[1..].Select(Enum.Parse<PortraitLayer>).ToArray());
}
