namespace KestroGames.Varnquist.Models;

/// <summary>The parts that a portrait is put together from.</summary>
public sealed class FaceData
{
    const int ColorFactor = 100;

    public int Mouth { get; set; } = 1;
    public int Hair { get; set; } = 1;
    public int Brows { get; set; } = 1;
    public int Eyes { get; set; } = 1;
    public int Beard { get; set; } = 1;
    public int Nose { get; set; } = 1;
    public int Ears { get; set; } = 1;
    public int Special { get; set; } = 1;
    public int Special2 { get; set; } = 1;

    /// <summary>A portrait of its own in place of the parts; 0 for none.</summary>
    public int SpecialPortrait { get; set; }

    public int HairColor { get; set; } = 1;

    /// <summary>The form in which requests send a face.</summary>
    public override string ToString()
    {
        string face = FormattableString.Invariant($"{Mouth},{Colored(Hair)},{Colored(Brows)},{Eyes},{Colored(Beard)},{Nose},{Ears},{Special},{Special2}");
        return SpecialPortrait == 0 ? face : FormattableString.Invariant($"{face},{SpecialPortrait}");
    }

    /// <summary>What a face lacks must not borrow from the colour.</summary>
    int Colored(int style) => HairColor * ColorFactor + Math.Max(0, style);
}
