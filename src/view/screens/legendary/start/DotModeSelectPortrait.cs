/*
 * Shows the two dungeon modes one at a time, with a tab for each, a shared board and a single
 * enter button. Opening the screen fills both banners and calls ChangeTab, which a tab click needs
 * as well: it stores the choice, swaps the pictures, refreshes the button and starts the slide of
 * the wall. ShowsUltimate is what the button's look and its click both go by. Updates only handle
 * input and refresh the time text.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>One entrance at a time, under two tabs. The wall slides from one to the other.</summary>
public sealed class DotModeSelectPortrait : ADotModeSelectScreen
{
    /// <summary>The wall's greatest speed, and the share of its way by which the arc of that speed is longer at either end.</summary>
    const float TopSpeed = 5000, Border = 0.25f;

    /// <summary>
    /// Both have the same Y, so the wall slides only sideways, over 484.85 + 417.6 = 902.45 units.
    /// </summary>
    static readonly Vector2 backgroundPositionStandard = new(484.85f, 104.5f), backgroundPositionUltimate = new(-417.6f, 104.5f);

    [Bound] DotModeBanner standardBanner = null!;
    [Bound] DotModeBanner ultimateBanner = null!;
    [Bound] Image board = null!;
    [Bound] KestroButton standardTab = null!;
    [Bound] KestroButton ultimateTab = null!;
    [Bound] SceneObject ultimateGlow = null!;
    [Bound] SceneObject standardTabContent = null!;
    [Bound] SceneObject ultimateTabContent = null!;
    [Bound] KestroText timeText = null!;
    [Bound] KestroButton enterButton = null!;

    /// <summary>
    /// Null until a tab has been shown; ShowsUltimate then falls back on Dungeons.IsUltimate.
    /// Opening stores that value through ChangeTab, so it holds from then on until another tab is
    /// chosen or the player logs out.
    /// </summary>
    bool? ultimateModeWasLastSelected;
    Routine? backgroundMove;

    /// <summary>How far the chosen tab stands out from the other.</summary>
    public float TabRise { get; set; }

    public override ContentIdentifier[] PreloadList => [.. base.PreloadList, ContentIdentifierHelper.GetIdentifier(typeof(DotModeSelectPortraitSprites))];

    bool ShowsUltimate => ultimateModeWasLastSelected ?? Dungeons.IsUltimate;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        standardBanner.Show(ultimate: false);
        ultimateBanner.Show(ultimate: true);
        ChangeTab(ShowsUltimate);
    }

    public override void OnPlayerLogout() => ultimateModeWasLastSelected = null;

    public void ChangeTab(bool ultimate)
    {
        // Has to come before ShowButtons, which reads the choice through ShowsUltimate.
        ultimateModeWasLastSelected = ultimate;
        var sprites = ContentManager.GetContent<DotModeSelectPortraitSprites>() ?? new();
        var (face, size) = ultimate ? sprites.GetUltimateTab(active: true) : sprites.GetStandardTab(active: true);
        board.Sprite = face;
        board.Rect.SetSize(size);
        ShowTab(standardTab, standardTabContent, sprites.GetStandardTab(active: false), !ultimate);
        ShowTab(ultimateTab, ultimateTabContent, sprites.GetUltimateTab(active: false), ultimate);
        ultimateGlow.Active = !ultimate;
        ShowButtons();
        // A slide still under way has to stop first, or two routines would move the wall at once.
        // The new one starts from wherever the wall stands.
        backgroundMove?.Stop();
        backgroundMove = Run(MoveBackground(ultimate ? backgroundPositionUltimate : backgroundPositionStandard));
    }

    public void OnEnterClicked()
    {
        if (ShowsUltimate) ConfirmUltimate(enterButton);
        else OnStandardModeClicked();
    }

    protected override void ShowButtons()
    {
        enterButton.ShowCost(costsMushrooms: ShowsUltimate);
        if (ShowsUltimate)
        {
            SetUltimateEnterButtonValues(enterButton);
            return;
        }
        enterButton.Interactable = !WaitingForEnterClickedResponse;
        SetCaption(enterButton, "dot_enter_free");
    }

    protected override void OnUpdate()
    {
        HandleInput();
        timeText.Text = Availability;
    }

    void ShowTab(KestroButton tab, SceneObject content, (Sprite Sprite, Vector2 Size) face, bool isChosen)
    {
        tab.Image!.Sprite = face.Sprite;
        // The chosen tab can't be clicked again, so a click means a change.
        tab.Interactable = !isChosen;
        content.Active = isChosen;
        tab.Rect.SetSize(face.Size);
        tab.Rect.AnchoredPosition = tab.Rect.AnchoredPosition with { Y = isChosen ? TabRise : 0 };
    }

    /// <summary>Fastest halfway, and half as fast at both ends.</summary>
    IEnumerable<Wait> MoveBackground(Vector2 goal)
    {
        var start = background.Rect.AnchoredPosition;
        float distance = Vector2.Distance(start, goal);
        float border = Border * distance;
        // With a border of a quarter, the sine runs from 150 to 30 degrees, so the speed is 2500
        // at both ends and 5000 halfway. Without the border it would start at about zero and the
        // wall would hardly leave its place. A distance of 0 skips the loop, and with it the
        // division by distance.
        for (float left = distance; left > 0; left -= Time.Delta * TopSpeed * MathF.Sin(MathF.PI * (border + left) / (2 * border + distance)))
        {
            background.Rect.AnchoredPosition = Vector2.Lerp(goal, start, left / distance);
            yield return Wait.Frame;
        }
        // The last step may overshoot zero and end the loop short of the goal, so the goal is set
        // outright.
        background.Rect.AnchoredPosition = goal;
    }
}
