namespace KestroGames.Varnquist.View.Panels;

/// <summary>The wide button of the event that runs, with its countdown below the name.</summary>
public sealed class LandscapeEventButton : CategoryNavigationButton
{
    [Bound] KestroText eventLandscapeTimerText = null!;

    /// <summary>Space above and below the name: alone, and with the countdown.</summary>
    public Vector2 NormalVerticalTextOffsets { get; set; } = new(24, 24);
    public Vector2 WithTimerVerticalOffsets { get; set; } = new(11, 37);
    /// <summary>Space left and right of the texts: of usual names, and of long ones.</summary>
    public Vector2 NormalHorizontalTextOffsets { get; set; } = new(110.3f, 110.3f);
    public Vector2 OversizeHorizontalTextOffsets { get; set; } = new(106.6f, 20.42f);
    /// <summary>Names from this width on are long.</summary>
    public float OversizeWidth { get; set; } = 270;

    bool IsClosed => (ButtonState & (NavigationButtonState.Locked | NavigationButtonState.EventOpensSoon)) != 0;

    protected override void SetupEvent()
    {
        base.SetupEvent();
        UpdateEventText();
    }

    void UpdateEventText()
    {
        if (Title is not { } title) return;
        // The last word has a line of its own, unless it stands behind a mere letter: only what does not wrap is condensed.
        title.PostProcess = name => name.LastIndexOf(' ') is > 1 and var gap ? $"{name[..gap]}\n{name[(gap + 1)..]}" : name;
        SetTitleText();
        // Else they would count as a part of the name.
        title.Margins = default;
        var sides = title.PreferredSize(new(float.MaxValue)).X >= OversizeWidth ? OversizeHorizontalTextOffsets : NormalHorizontalTextOffsets;
        // An event that opens soon has its countdown below the name too.
        var heights = IsLocked ? NormalVerticalTextOffsets : WithTimerVerticalOffsets;
        eventLandscapeTimerText.Object.Active = !IsClosed;
        eventLandscapeTimerText.Margins = eventLandscapeTimerText.Margins with { X = sides.X, Z = sides.Y };
        title.Margins = new(sides.X, heights.X, sides.Y, heights.Y);
    }

    protected override void UpdateEventTimer(long seconds)
    {
        bool opensSoon = ButtonState.HasFlag(NavigationButtonState.EventOpensSoon);
        if (eventBar != null) eventBar.Object.Active = opensSoon;
        if (opensSoon) base.UpdateEventTimer(seconds);
        else eventLandscapeTimerText.Text = NavigationViewHelper.LocalizeEvenTimerDuration(seconds);
    }

    /// <summary>Pale on the dark plank of a closed event, else white.</summary>
    protected override void SetTextColor()
    {
        if (Title is not { } title) return;
        title.Color = IsClosed || !Interactable ? ColorProvider.FontColors.Disabled : Color.White;
    }
}
