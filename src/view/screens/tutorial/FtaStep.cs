namespace KestroGames.Varnquist.View.Panels;

/// <summary>One thing that the speaker says or shows. Elements are found by their tags.</summary>
public sealed record FtaStep
{
    /// <summary>Empty for no bubble.</summary>
    public string TextID { get; init; } = "";
    public FtaMood Mood { get; init; }
    public bool HideSpeakerInPortrait { get; init; }

    /// <summary>Lifted, but not to be pressed.</summary>
    public string HighlightedTag { get; init; } = "";

    /// <summary>What is highlighted may be pressed in place of the element to press, as it does the same.</summary>
    public bool MayPressHighlight { get; init; }

    /// <summary>Lifted and to be pressed; without one a tap anywhere goes on.</summary>
    public string Clickable { get; init; } = "";
    public string PortraitOverrideClickable { get; init; } = "";

    /// <summary>The dialog that the step is about. For any other one it makes way.</summary>
    public ScreenType Dialog { get; init; }

    public bool ContinueOnCloseDialog { get; init; }
    public FtaContinueActions ContinueAction { get; init; } = FtaContinueActions.Continue;

    /// <summary>Seconds.</summary>
    public float ContinueDelay { get; init; }

    public FtaPositions Positions { get; init; } = new();
    public FtaPositions PortraitOverrideOffsets { get; init; } = new();

    public string GetClickableTag(bool isPortrait) => isPortrait && PortraitOverrideClickable != "" ? PortraitOverrideClickable : Clickable;
    public FtaPositions GetPositions(bool isPortrait) => isPortrait ? Positions.ReplacedBy(PortraitOverrideOffsets) : Positions;
}
