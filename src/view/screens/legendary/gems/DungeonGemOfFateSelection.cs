/*
 * Shows the gems on offer as buttons, marks one of them and describes it. Open takes the offer
 * from the run, sets the sprites and ends in OnSelectGemOfFate, which moves every mark to the
 * given index. The offer and that index together yield Selected, which the screen reads when the
 * player confirms. OnUpdate fades in the glow and turns the rings from the clock.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The three gems of fate that a boss leaves, of which one is marked and described.</summary>
public sealed class DungeonGemOfFateSelection : Component
{
    const float HighlightBrightness = 1.25f, TwinkleSpeed = 0.75f;

    /// <summary>Degrees a second.</summary>
    const float FastRingSpeed = 20, SlowRingSpeed = 5;

    static readonly Vector3 SelectedScale = new(1.25f, 1.25f, 1);

    [Bound] Image descriptionPanel = null!, dottedLine = null!, glowRing01 = null!, glowRing02 = null!, marker = null!;
    [Bound] KestroButton[] gemOfFateButtons = [];
    [Bound] HighlightedImage[] gemOfFateIcon = [];
    [Bound] GemOfFateDescription description = null!;
    [Bound] ActiveGemsOfFateDisplay gemsOfFateDisplay = null!;

    /// <summary>What stands behind and before the selected gem, and moves with the selection.</summary>
    [Bound] RectTransform[] selectionMarks = [];
    [Bound] Image[] stars = [];
    [Bound] CanvasGroup fightResultFx = null!;

    GemOfFateData[] offered = [];
    int selectedIndex;

    /// <summary>
    /// Before the first Open the offer is empty, and the type of a default entry is returned.
    /// </summary>
    public DungeonGemOfFate Selected => offered.ElementAtOrDefault(selectedIndex).Type;

    /// <summary>The selection cannot be changed, as while it is on its way to the server.</summary>
    public bool Locked
    {
        set
        {
            foreach (var button in gemOfFateButtons) button.Locked = value;
        }
    }

    /// <summary>The same offer as before keeps its selection.</summary>
    public void Open(Dungeons dungeons)
    {
        // Must be compared before the old offer is replaced. The same gems keep, say, index 2,
        // while a different offer starts again at 0.
        if (!offered.SequenceEqual(dungeons.OfferedGemsOfFate)) selectedIndex = 0;
        offered = dungeons.OfferedGemsOfFate;
        Dress(dungeons);
        var gems = ContentManager.GetContent<DotGemOfFateSprites>()!;
        for (int i = 0; i < gemOfFateIcon.Length; i++) gemOfFateIcon[i].Sprite = gems.GetGemOfFateSprites(offered.ElementAtOrDefault(i).Type);
        gemsOfFateDisplay.SetRoomCounter(dungeons.Room, dungeons.RoomsTotal);
        gemsOfFateDisplay.UpdateGemsOfFate(dungeons.GemsOfFate);
        // OnUpdate raises it again from here, so the glow fades in at each opening.
        fightResultFx.Alpha = 0;
        // Frees buttons that an earlier choice may have left locked.
        Locked = false;
        // Called even if the index is unchanged, since scale, description and marks must fit the
        // current offer.
        OnSelectGemOfFate(selectedIndex);
        Object.Active = true;
    }

    public void Close() => Object.Active = false;

    /// <summary>
    /// The index must be valid for buttons and icons, which run in parallel. Only the description
    /// copes with a gem that is missing from the offer.
    /// </summary>
    public void OnSelectGemOfFate(int index)
    {
        selectedIndex = index;
        for (int i = 0; i < gemOfFateButtons.Length; i++)
        {
            gemOfFateButtons[i].Rect.LocalScale = i == index ? SelectedScale : Vector3.One;
            gemOfFateIcon[i].DisableHighlighting = i == index;
        }
        // The pointer is often still on the icon when it is chosen, so a highlight already lit is
        // put out as well.
        gemOfFateIcon[index].Highlighted = false;
        description.Show(offered.ElementAtOrDefault(index));
        // Takes over X alone, so that each mark keeps its own height.
        foreach (var mark in selectionMarks) mark.AnchoredPosition = mark.AnchoredPosition with { X = gemOfFateButtons[index].Rect.AnchoredPosition.X };
    }

    protected override void OnWake()
    {
        foreach (var icon in gemOfFateIcon) icon.UpdateHighlightMaterial(Material.Named("Default"), useImageColor: false, HighlightBrightness);
    }

    protected override void OnUpdate()
    {
        float now = Time.Wave;
        // Grows by the time passed and stops at 1: steps of 0.02 take 50 frames.
        fightResultFx.Alpha = Math.Min(1, fightResultFx.Alpha + Time.SmoothDelta);
        // The angles are worked out from the clock and not added up, so no state is kept. At 3 the
        // rings stand at 60 and 15 degrees.
        glowRing01.Rect.LocalAngles = new(0, 0, FastRingSpeed * now);
        glowRing02.Rect.LocalAngles = new(0, 0, SlowRingSpeed * now);
        stars.AnimateStars(TwinkleSpeed * now);
    }

    void Dress(Dungeons dungeons)
    {
        var sprites = ContentManager.GetContent<DotUISprites>()!;
        dottedLine.Sprite = sprites.GemOfFateDottedLine;
        descriptionPanel.Sprite = sprites.GemOfFateSelectionBackground;
        glowRing01.Sprite = glowRing02.Sprite = sprites.GemOfFateSelectionGlow;
        marker.Sprite = sprites.GemOfFateSelectionMarker;
        // Upright the same sockets serve every dungeon. Otherwise the picture depends on whether
        // it is an ultimate one.
        gemsOfFateDisplay.SetSprite(ScreenManager.IsPortrait ? sprites.GemOfFateDisplaySocketsOnly : sprites.GetGemOfFateDisplay(dungeons.IsUltimate, false));
        foreach (var button in gemOfFateButtons) button.Image!.Sprite = ContentManager.GetContent<SocketSprites>()!.Socket229;
    }
}
