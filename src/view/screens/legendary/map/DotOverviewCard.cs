/*
 * Shows one floor in two layers. SetAssets, SetRoomRange, SetBoss and SetInfoIcons give it what
 * stays the same during a visit, while SetGemOfFate and SetCurrentRoom follow the run. SetAssets
 * has to come first, because the bar and the fades are driven by values on the materials and fade
 * helpers that it prepares. The private helpers at the end are shared with the animations, so a
 * still card and a moving one set their pictures in the same way.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One floor of the map: its boss in a cage, how far the hero has come, and what else is there.</summary>
public sealed partial class DotOverviewCard : AOverviewCard
{
    /// <summary>The share of the bar that the rooms fill. The rest is the boss's.</summary>
    public const float K = 0.8375f;

    const float ActiveBrightness = 2;

    /// <summary>
    /// The last color is laid over the boss on a card that is not active.
    /// </summary>
    static readonly Color glowColor = Color.Parse("#08F0F6"), glowColorUltimate = Color.Parse("#9864E0"), inTheDark = new(0.3f, 0.3f, 0.3f);

    [Bound] Image cardBack = null!;
    [Bound] Image cardFrame = null!;
    [Bound] Image hanger = null!;
    [Bound] Image glowBack = null!;
    [Bound] Image glowFront = null!;
    [Bound] Image plasma = null!;
    [Bound] Image bossBack = null!;
    [Bound] Image boss = null!;
    [Bound] Image door = null!;
    /// <summary>
    /// Its length is not set by size but by values on its material, see SetBar.
    /// </summary>
    [Bound] Image barFill = null!;
    [Bound] Image barSkull = null!;
    [Bound] Image leftChain = null!;
    [Bound] Image rightChain = null!;
    [Bound] KestroText roomRange = null!;
    [Bound] GemOfFate gemOfFate = null!;
    [Bound] RectTransform checkMark = null!;
    [Bound] SceneObject completedText = null!;
    [Bound] SceneObject itemContainer = null!;
    [Bound] AreaItem merchants = null!;
    [Bound] AreaItem mishap = null!;
    [Bound] SceneObject itemDivider = null!;

    /// <summary>
    /// Set by the screen; while it is null, a click does nothing.
    /// </summary>
    public Action<int>? CardClickedAction { get; set; }

    public bool HasLeftChain { set => leftChain.Object.Active = value; }
    public bool HasRightChain { set => rightChain.Object.Active = value; }

    public override void OnCardClicked() => CardClickedAction?.Invoke(CardIndex);

    public void OnGemsOfFateClicked() => GemOfFate.OpenOverview();

    /// <summary>How full the bar of a floor is for a hero who is in one of its rooms.</summary>
    public static float CalculateFill(DungeonFloorData floor, int room) =>
        room >= floor.EndRoom ? K : K * MathF.Max(0, (float)(room - floor.StartRoom) / (floor.EndRoom - floor.StartRoom));

    // ---- what stays

    /// <summary>Gives it pictures, and materials of its own.</summary>
    public void SetAssets(DotOverviewAssets assets, bool ultimate)
    {
        cardBack.Sprite = assets.Back;
        cardFrame.Sprite = assets.Frame;
        hanger.Sprite = assets.GemOfFatePlateChain;
        glowBack.Sprite = assets.GlowBack;
        plasma.Sprite = assets.GlowBack;
        glowFront.Sprite = assets.GlowFront;
        glowBack.Color = glowFront.Color = ultimate ? glowColorUltimate : glowColor;
        leftChain.Sprite = rightChain.Sprite = assets.Chain;
        // Only the name of the plasma material depends on the mode; the glow is told apart by
        // color above.
        plasma.Material = Material.Named(ultimate ? "PlasmaUltimate" : "Plasma");
        cardBack.Material = Material.Named("Default");
        barFill.Material = Material.Named("Bar");
        // The first picture is what the fade shows at 0, the second what it shows at 1.
        SetUpFade(bossBack, assets.LockedBackground, assets.VictoryBackground);
        SetUpFade(door, assets.ClosedDoor, assets.OpenDoor);
        SetUpFade(barSkull, assets.Skull, assets.VictorySkull);
    }

    public void SetRoomRange(DungeonFloorData floor) => roomRange.Text = $"{floor.StartRoom}-{floor.EndRoom}";

    /// <summary>
    /// Expects the ID without its sign. With 0 the image is hidden and nothing is loaded.
    /// </summary>
    public void SetBoss(int id)
    {
        boss.Object.Active = id != 0;
        if (id == 0) return;
        DotData.Current.Info.GetBossOverviewAnchor(boss, id);
        MonsterSprites.Load(boss, id, dot: true);
    }

    public void SetInfoIcons(IEnumerable<DungeonFloorExtraData> extras, DotOverviewAssets assets)
    {
        // Put in a list because it is counted several times below.
        var shops = extras.Where(extra => extra.StepType == DungeonStep.Special_Merchant).ToList();
        merchants.Show(assets.ShopIcon, assets.IconsBack, LocaProvider.Localize("dot_shop_name"));
        // With two shops of which one was visited, this writes 1/2.
        merchants.SetAmount(shops.Count(shop => shop.HasBeenVisited), shops.Count);
        mishap.Show(assets.GetFloorDebuffIcon(CardIndex), assets.IconsBack, DotLocaHelper.GetFloorDebuffInfo(CardIndex));
        merchants.Object.Active = shops.Count > 0;
        // The first floor has no mishap, so its sign is hidden although it was filled above.
        mishap.Object.Active = CardIndex > 0;
        // A divider makes sense only between two visible signs.
        itemDivider.Active = merchants.Object.Active && mishap.Object.Active;
    }

    // ---- what changes with the run

    public void SetGemOfFate(DungeonGemOfFate gem)
    {
        // None hides the whole holder, which is how a gem stays out of sight before it is
        // presented.
        gemOfFate.Object.Active = gem != DungeonGemOfFate.None;
        gemOfFate.Show(gem);
    }

    /// <summary>
    /// Sets the card directly to its state for a room, without animation. DotOverview calls it with
    /// the start room before a sequence and with the end room later.
    /// </summary>
    public void SetCurrentRoom(DungeonFloorData floor, int room)
    {
        bool started = floor.HasAreaStarted(room);
        bool finished = floor.IsAreaFinished(room);
        bool isActive = floor.IsActive(room);
        // A finished floor is full. On a floor of rooms 11 to 20, room 14 gives K * 3 / 9, about
        // 0.28, and room 20 gives K, since the boss's share is still open. A floor not yet started
        // is empty.
        float fill = finished ? 1 : started ? CalculateFill(floor, room) : 0;
        // Equal values leave no faint bar.
        SetBar(fill, fill);
        Fade(barSkull, finished ? 1 : 0);
        // Goes by active and not by finished: floors ahead and floors behind both get the second
        // background.
        Fade(bossBack, isActive ? 0 : 1);
        SetDoor(isOpen: started);
        boss.Color = isActive ? Color.White : inTheDark;
        glowBack.Object.Active = glowFront.Object.Active = isActive;
        cardBack.Material?.Set("_Val", isActive ? ActiveBrightness : 1);
        ShowFinished(finished);
    }

    /// <summary>
    /// An animation that was stopped halfway leaves its part at an odd size; this puts back the
    /// parts that the sequences scale.
    /// </summary>
    public void ResetScales() => Card.LocalScale = door.Rect.LocalScale = barSkull.Rect.LocalScale = checkMark.LocalScale = Vector3.One;

    /// <summary>
    /// The mark and the signs exclude each other, so a finished floor no longer lists its shops and
    /// mishap.
    /// </summary>
    void ShowFinished(bool finished)
    {
        checkMark.Object.Active = completedText.Active = finished;
        itemContainer.Active = !finished;
    }

    /// <param name="secondaryFill">Where it is going; shown fainter.</param>
    void SetBar(float fill, float secondaryFill)
    {
        barFill.Material?.Set("_Value", fill);
        barFill.Material?.Set("_Value2", secondaryFill);
        // The faint bar is on only while the main one is short of it: on the way from K to 1 it
        // shows until the fill reaches 1.
        barFill.Material?.Set("_SecondaryBar", fill >= secondaryFill ? 0f : 1f);
    }

    void SetDoor(bool isOpen)
    {
        // An open door is hidden altogether, so fading it is visible only while AnimateDoor keeps
        // it active.
        door.Object.Active = !isOpen;
        Fade(door, isOpen ? 1 : 0);
    }

    static void SetUpFade(Image image, Sprite? from, Sprite? to)
    {
        image.Sprite = from;
        image.Material = Material.Named("Fade");
        // The image must carry the fade helper, here and in Fade; without it the call fails on
        // null.
        image.Get<TextureFadeShaderHelper>()!.TargetTexture = to;
    }

    static void Fade(Image image, float amount) => image.Get<TextureFadeShaderHelper>()!.Value = amount;
}
