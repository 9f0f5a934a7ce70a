namespace KestroGames.Varnquist.Models;

/// <summary>One side of a fight.</summary>
public sealed class Combatant
{
    public long ID { get; set; }
    public string Name { get; set; } = "";
    public int Level { get; set; }
    public long LifeMax { get; set; }
    public long LifeStart { get; set; }
    public long Strength { get; set; }
    public long Dexterity { get; set; }
    public long Intelligence { get; set; }
    public long Constitution { get; set; }
    public long Luck { get; set; }
    public FaceData Portrait { get; set; } = new();
    public Race Race { get; set; }
    public Gender Gender { get; set; }
    public Class Class { get; set; }
    public Item? Weapon { get; set; }

    /// <summary>A shield, or the second weapon.</summary>
    public Item? Shield { get; set; }

    /// <summary>Which way the portrait is drawn: men of three races look right, unless it is a special one.</summary>
    public bool FacesLeft => Gender != Gender.Male || Race is not (Race.Elf or Race.Dwarf or Race.Gnome) || Portrait.SpecialPortrait != 0;
}
