/*
 * Presents an unlocked egg or key, tells the server about it and plays its way out. Opening fills
 * the popup and reports the unlock; the first touch starts Hatch or FadeOut as a routine, and that
 * routine ends by calling OnCloseClicked again, which then really closes. closeClickedCount tells
 * the two calls apart. On the way, HandOver gives the visitor's callback the picture to go on
 * from. Closing puts scale, angle and alpha back, because the same objects serve the next unlock.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Shows a new egg, which hatches when it is touched, or a new key.</summary>
public sealed class ElementUnlockScreen : ASpecialScreen<ElementUnlockScreenProperties>
{
    const float PhaseSeconds = 0.4f, ItemSize = 180, GrownScale = 2, PetScale = 1.5f;
    const int FirstPetMonster = 799, OpenEggs = 10;

    static readonly Vector2 middle = new(0.5f), foot = new(0.5f, 0);

    /// <summary>Where a key is shown in landscape: beside the map, where its door is.</summary>
    static readonly (Vector3 Place, Vector2 Size) besideMap = (new(-500, -7.7f, 0), new(1000, 1400));

    [Bound] Image itemImage = null!;
    [Bound] Image unlockedContentImage = null!;
    [Bound] Image backgroundImage = null!;
    [Bound] CanvasGroup starCanvasGroup = null!;
    [Bound] RectTransform dungeonNewKeyScreen = null!;
    [Bound] Image sceneImage = null!;
    [Bound] Image? witnessImage;
    [Bound] LocaText titleText = null!;
    [Bound] LocaText captionText = null!;
    [Bound] SceneObject takeButton = null!;
    [Bound] LocaText takeLabel = null!;

    Image? rayImage;
    (Vector3 Place, Vector2 Size)? wholeScreen;
    /// <summary>
    /// The background's alpha as found at opening. SetAlpha never goes above it, so fading
    /// everything back to 1 restores the shade instead of making it opaque.
    /// </summary>
    float backgroundTransparency;
    ItemIdentifier itemIdentifier;
    /// <summary>
    /// 0 while the egg or key waits for its touch, 1 from then on until the next opening.
    /// </summary>
    int closeClickedCount;
    /// <summary>
    /// Set only while an egg hatches and its pet has not been handed over. If the popup closes in
    /// that time, OnCloseScreen sees it and makes up for the call.
    /// </summary>
    Action<RectTransform>? pendingCallback;

    /// <summary>
    /// The parts that SetAlpha can fade in one call. All is the sum of the others, 1 + 2 + 4 + 8 +
    /// 16, and has to grow with a new part.
    /// </summary>
    [Flags]
    enum FadeMode { Background = 1, Item = 2, UnlockedContent = 4, Rays = 8, Stars = 16, All = 31 }

    public override ScreenType Type => ScreenType.ElementUnlock;
    public override ContentIdentifier[] PreloadList => IsPet ? [ContentManager.IdentifierHelper(typeof(PetUnlockSprites))] : [];

    bool IsPet => Properties.UnlockedFeature == UnlockType.Pet;
    RectTransform ItemRect => itemImage.Rect;
    Image RayImage => rayImage ??= rayTransform.Object.Get<Image>()!;

    public override void OnOpenScreen()
    {
        TellServer(Properties);
        backgroundTransparency = backgroundImage.Color.A;
        GrowIn();
        PlayJingle();
        itemImage.Sprite = SpriteProvider.DefaultSprite;
        // Two dungeons open without a key.
        var item = ItemHelper.ToItem(Properties.Unlock);
        itemIdentifier = item?.Identifier ?? default;
        if (item == null) itemImage.Picture = "find/openlock";
        else ItemSprites.LoadItem(itemImage, itemIdentifier);
        // Well before it is seen.
        if (IsPet) MonsterSprites.Load(unlockedContentImage, Properties.UnlockIndex + FirstPetMonster);
        Present(IsPet ? "element_unlock_egg" : item == null ? "element_unlock_way" : "element_unlock_key");
        closeClickedCount = 0;
        PlaceItem();
        OnUpdate();
    }

    void Present(string textID)
    {
        sceneImage.Picture = IsPet ? "find/nest" : "find/door";
        if (witnessImage != null) witnessImage.Object.Active = !IsPet;
        titleText.TextID = textID + "_title";
        captionText.TextID = textID;
        takeLabel.TextID = textID + "_button";
        takeButton.Active = true;
    }

    void PlaceItem()
    {
        // Rotation turns around the pivot, so the egg rocks on its foot, while a key is held by
        // its middle.
        ItemRect.Pivot = IsPet ? foot : middle;
        ItemRect.SetSize(new(ItemSize));
        ItemRect.LocalPosition = IsPet ? new(0, -75, 0) : default;
        // Read at the first opening only: later the rectangle may still have the place beside the
        // map, which must not be taken for the template's.
        wholeScreen ??= (dungeonNewKeyScreen.LocalPosition, dungeonNewKeyScreen.Size);
        var (place, size) = IsPet || ScreenManager.IsPortrait ? wholeScreen.Value : besideMap;
        dungeonNewKeyScreen.LocalPosition = place;
        dungeonNewKeyScreen.SetSize(size);
    }

    /// <summary>
    /// An unlock that is listed in FeatureUnlocks takes a request, and the callback waits for its
    /// end, whatever the response. Any other is only struck from the pending ones, and the callback
    /// runs at once. The properties come as a parameter because the request may end when the screen
    /// already has others.
    /// </summary>
    void TellServer(ElementUnlockScreenProperties shown)
    {
        var own = GameModel.Players.Own;
        var unlock = shown.Unlock;
        if (own.FeatureUnlocks.Contains(unlock))
        {
            new UnlockFeatureRequest(unlock)
            {
                Ended = _ =>
                {
                    UnlockHelper.TrackDungeonCardUnlock(unlock.Type, unlock.ID, own.Level);
                    shown.OnElementUnlocked?.Invoke();
                },
            }.Execute();
            return;
        }
        own.PendingElementUnlocks.Remove(unlock);
        EventBus.Instance.OnFeatureUnlocksChanged();
        shown.OnElementUnlocked?.Invoke();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The stars take over the content's scale, except while Hatch enlarges the content by
        // itself.
        if (ScalingAllowed) starCanvasGroup.Rect.LocalScale = contentContainer.LocalScale;
        if (IsPet && closeClickedCount == 0) Wobble(Time.Wave, Time.Wave * 15, 4.5f, 15);
    }

    /// <summary>Swells and calms by itself.</summary>
    void Wobble(float time, float swing, float calm, float wild)
    {
        // The cosine makes the swing swell. An untouched egg has wild 15 and calm 4.5: the
        // strength falls from 15 to 0.3 * 15 = 4.5 and stays there until the cosine rises above
        // 0.3 again. Calm must be 0.3 of wild, as with 6 and 20 in Hatch, or the egg jumps at the
        // change.
        float strength = MathF.Cos(time) < 0.3f ? calm : wild * MathF.Cos(time);
        ItemRect.LocalAngles = new(0, 0, strength * MathF.Sin(swing));
    }

    /// <summary>The first touch opens it, the next one closes the popup.</summary>
    public override void OnCloseClicked()
    {
        if (closeClickedCount != 0)
        {
            base.OnCloseClicked();
            return;
        }
        // Counted before the routine starts, so that its own call at the end closes the popup. A
        // second touch in between closes it early.
        closeClickedCount = 1;
        takeButton.Active = false;
        Run(IsPet ? Hatch() : FadeOut());
    }

    IEnumerable<Wait> FadeOut()
    {
        HandOver(ItemRect);
        SpawnWaves();
        foreach (float share in Phase())
        {
            SetAlpha(FadeMode.All, 1 - share);
            yield return Wait.Frame;
        }
        OnCloseClicked();
    }

    IEnumerable<Wait> Hatch()
    {
        pendingCallback = Properties.OnElementClicked;
        captionText.TextID = "";
        ScalingAllowed = false;
        foreach (float share in Phase())
        {
            float time = share * PhaseSeconds;
            Wobble(time, 20 * time, 6, 20);
            // Grows by 2 / 0.4 = 5 a second: from scale 1 it reaches 2 after 0.2 seconds, half the
            // phase, and stays there.
            float scale = MathF.Min(GrownScale, contentContainer.LocalScale.X + GrownScale / PhaseSeconds * Time.Delta);
            contentContainer.LocalScale = new(scale);
            yield return Wait.Frame;
        }

        ItemRect.LocalAngles = default;
        // The opened egg follows the item's index, which counts from 1, and repeats after ten or
        // after as many sprites as there are. With ten, index 1 takes sprite 0 and index 12 takes
        // 11 % 10 = 1. Without the sprites the closed egg stays.
        if (ContentManager.GetContent<PetUnlockSprites>() is { UnlockSprites.Count: > 0 } eggs)
            itemImage.Sprite = eggs.GetUnlockSprite(((int)itemIdentifier.Index - 1) % Math.Min(OpenEggs, eggs.UnlockSprites.Count));
        SoundPlayer.LoadAndPlay("sounds/pets/open_egg", restartExisting: true);
        SpawnWaves();
        yield return Wait.Seconds(0.1);

        unlockedContentImage.Object.Active = true;
        foreach (float share in Phase())
        {
            // Gone at half the phase; SetAlpha clamps the negative values after that.
            SetAlpha(FadeMode.Background | FadeMode.Item, 1 - 2 * share);
            unlockedContentImage.Rect.LocalScale = new(PetScale * ScaleEffectCurve.At(share * PhaseSeconds));
            yield return Wait.Frame;
        }

        // The callback gets the pet's rectangle at plain size, with the image in the popup already
        // hidden.
        unlockedContentImage.Rect.LocalScale = Vector3.One;
        unlockedContentImage.Object.Active = false;
        pendingCallback = null;
        HandOver(unlockedContentImage.Rect);
        foreach (float share in Phase())
        {
            SetAlpha(FadeMode.UnlockedContent | FadeMode.Rays | FadeMode.Stars, 1 - share);
            yield return Wait.Frame;
        }
        OnCloseClicked();
    }

    /// <summary>How much of a phase is over, frame by frame.</summary>
    static IEnumerable<float> Phase()
    {
        // The first share is 0, and 0.1 seconds later it is 0.25. A share of 1 or more ends the
        // phase without being yielded, so callers set their final values themselves.
        double start = Time.Now;
        for (float share = 0; share < 1; share = (float)(Time.Now - start) / PhaseSeconds) yield return share;
    }

    void HandOver(RectTransform picture)
    {
        // The callback is taken out of the properties before it runs, so a second call with the
        // same properties reaches nobody.
        var properties = Properties;
        var callback = Properties.OnElementClicked;
        properties.OnElementClicked = null;
        callback?.Invoke(picture);
    }

    void SetAlpha(FadeMode mode, float alpha)
    {
        alpha = Math.Clamp(alpha, 0, 1);
        if (mode.HasFlag(FadeMode.Background)) backgroundImage.SetAlpha(MathF.Min(alpha, backgroundTransparency));
        if (mode.HasFlag(FadeMode.Item)) itemImage.SetAlpha(alpha);
        if (mode.HasFlag(FadeMode.UnlockedContent)) unlockedContentImage.SetAlpha(alpha);
        if (mode.HasFlag(FadeMode.Rays)) RayImage.SetAlpha(alpha);
        if (mode.HasFlag(FadeMode.Stars)) starCanvasGroup.Alpha = alpha;
    }

    /// <summary>Everything is as the template has it when the popup is used again.</summary>
    public override void OnCloseScreen()
    {
        if (pendingCallback != null) HandOver(unlockedContentImage.Rect);
        pendingCallback = null;
        contentContainer.LocalScale = Vector3.One;
        ItemRect.LocalPosition = ItemRect.LocalAngles = default;
        unlockedContentImage.Object.Active = false;
        ScalingAllowed = true;
        SetAlpha(FadeMode.All, 1);
        Properties.OnAfterElementUnlockScreen?.Invoke();
    }
}
