namespace KestroGames.Core.Loca;

/// <summary>Options of one lookup. A text may have several parts, divided by <see cref="Separator"/>.</summary>
public sealed class LocaSettings
{
    public const char Separator = '|';

    public static readonly LocaSettings None = new() { PartIndex = -1 };
    /// <summary>The parts follow each other without line breaks.</summary>
    public static readonly LocaSettings NoBreaks = new() { PartIndex = -1, IgnoreBreaks = true };
    public static readonly LocaSettings FirstPart = new() { PartIndex = -1, OnlyFirstPart = true };
    public static readonly LocaSettings SecondPart = new() { PartIndex = 1 };

    public bool IgnoreBreaks { get; set; }
    public bool OnlyFirstPart { get; set; }
    /// <summary>The one part to show; -1 shows all.</summary>
    public int PartIndex { get; set; }
    public bool DarkColors { get; set; }
    /// <summary>Changes the text before its markup is read.</summary>
    public Func<string, string>? PreProcess { get; set; }
    /// <summary>Changes the finished text.</summary>
    public Func<string, string>? PostProcess { get; set; }

    public static LocaSettings WithPreProcess(Func<string, string> f) => new() { PreProcess = f };
    public static LocaSettings WithPostProcess(Func<string, string> f) => new() { PostProcess = f };
}
