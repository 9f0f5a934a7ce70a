/*
 * Describes, for each kind of unlock, what the celebration popup shows. Of chooses by the unlock's
 * type and OfFrame by the frame, and both build the record with the small factories at the end,
 * one for each source of pictures; a with expression then adjusts single values. Show does its
 * work only when the popup passes its image, while Needs can be read earlier, to preload. Null
 * means that nothing is known for the unlock, and the caller falls back to Unknown.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>How a feature presents itself when it opens: its name, what it is good for, and its picture.</summary>
/// <param name="Show">Fills the image, at once or when the picture arrives.</param>
/// <param name="Size">In a window of 300 x 300, from whose middle <see cref="Place"/> is counted.</param>
sealed record FeatureFace(string TitleID, string TextID, Action<Image> Show, Vector2 Size)
{
    const float ItemSize = 240;

    /// <summary>
    /// The header size belongs to pictures borrowed from the help pages, the other two to portrait
    /// frames that are tried on.
    /// </summary>
    static readonly Vector2 headerSize = new(260, 280), frameSize = new(252), aboveRibbon = new(0, 12);

    /// <summary>
    /// Zero, the default, leaves the picture in the middle. A hero who tries on a frame is moved by
    /// the same offset, so that both stay aligned.
    /// </summary>
    public Vector2 Place { get; init; }

    /// <summary>What must be there before the popup shows.</summary>
    public ContentIdentifier? Needs { get; init; }

    /// <summary>None: the jingle of all celebrations.</summary>
    public string? Sound { get; init; }

    /// <summary>The picture is a frame itself.</summary>
    public bool HidesFrame { get; init; }

    /// <summary>The picture is a frame, tried on by the hero.</summary>
    public bool FramesHero { get; init; }

    /// <summary>For what a newer server may open.</summary>
    public static FeatureFace Unknown { get; } = Icon("feature_unlock_title", "feature_unlock_text", () => IconProvider.LockOpenIcon);

    /// <summary>None for what has no celebration of its own.</summary>
    public static FeatureFace? Of(Unlock unlock) => unlock.Type switch
    {
        UnlockType.WheelOfFortune => Picture("item_type_19_pic_001", "feature_unlock_wheel_text", ContentIdentifierHelper.NewWheelIdentifier, new(ItemSize)),
        UnlockType.Toilet =>
            Part<ToiletSprites>("toilet_of_arcane_gods", unlock.ID == 1 ? "feature_unlock_toilet_text" : "", set => set.FeatureUnlockSprite, new(278, 300)),
        UnlockType.Underworld => Picture("tutorial_title_underworld", "feature_unlock_underworld_text",
            ContentIdentifierHelper.GetIdentifier(BackgroundType.Underworld, 0), new(560, 315))
            with
        { Place = new(0, 5.7f), Sound = "sounds/underworld/use_heart" },
        UnlockType.ScrapbookLibrary => Help("scrapbook_library_title", "feature_unlock_scrapbook_library_text", InfoType.ScrapbookLibrary),
        UnlockType.HolyGrail => Item("tutorial_title_holy_grail", "feature_unlock_holy_grail_text", unlock),
        UnlockType.Doll => Item("doll", "feature_unlock_doll_text", unlock),
        UnlockType.PetNest => Item("pets", "feature_unlock_petnest_text", unlock),
        UnlockType.TrainingCampDungeon => Part<DungeonsOverviewSprites>("dungeons", "feature_unlock_dungeons_text",
            set => set.GetCardCover(DungeonCardType.TrainingCamp, DungeonState.None), new(300, 445)) with
        { Place = new(0, -20) },
        UnlockType.DailyTasks => Help("feature_unlock_daily_tasks_title", "feature_unlock_daily_tasks_text", InfoType.DailyTasks),
        UnlockType.Frame => OfFrame((FrameType)unlock.ID),
        UnlockType.Fortress => Picture("fort_building_name_01", "feature_unlock_fortress_text",
            ContentIdentifierHelper.GetIdentifier(BackgroundType.Default, 53), new(950, 534.4f))
            with
        { Place = new(-48, -52.1f) },
        UnlockType.Witch => Keeper("tutorial_witch_step_7_title", "feature_unlock_witch_text", "witch/conjures"),
        UnlockType.Blacksmith => Keeper("blacksmith", "feature_unlock_black_smith_text", "smith/ingrith/rests"),
        UnlockType.IdleGame => Picture("tutorial_title_arena_manager", "feature_unlock_idle_game_text",
            new(typeof(Sprite), "idlegame/idlegameunlock", "idle_game_goblin_head"), new(ItemSize)),
        UnlockType.Companions => Picture("companions", "feature_unlock_companions_text",
            new(typeof(Sprite), "tut/companionsunlock" + ContentIdentifierHelper.Suffix, "companions_unlock" + ContentIdentifierHelper.Suffix), new(280)),
        UnlockType.DiceGame => Icon("gambler_dice_game", "feature_unlock_dice_game_text", () => IconProvider.DiceGameIcon),
        _ => null,
    };

    /// <summary>
    /// The gold frame takes the place of the popup's own: it fills the whole 300 x 300 window and
    /// gives up the offset that Frame sets, but keeps the hero. The stream frame comes from a
    /// sprite set of its own, so it has to repeat the offset and the hero that Frame would have
    /// given. The three world boss frames share one text. A frame that is not listed gives null,
    /// just like an unknown feature.
    /// </summary>
    static FeatureFace? OfFrame(FrameType frame) => frame switch
    {
        FrameType.Gold => Frame(frame, "unlock_title_gold_frame", "unlock_text_gold_frame") with { HidesFrame = true, Size = new(300), Place = default },
        FrameType.Stream => Part<TwitchUnlockSprite>("unlock_title_twitch_frame", "unlock_text_twitch_frame", set => set.Frame, frameSize)
            with
        { Place = aboveRibbon, FramesHero = true },
        FrameType.Zen => Frame(frame, "unlock_title_zen_frame", "unlock_text_zen_frame"),
        FrameType.Silver => Frame(frame, "unlock_title_silver_frame", "unlock_text_silver_frame"),
        FrameType.WorldBossGold => Frame(frame, "unlock_title_wb_frame_gold", "unlock_text_wb_frames"),
        FrameType.WorldBossSilver => Frame(frame, "unlock_title_wb_frame_silver", "unlock_text_wb_frames"),
        FrameType.WorldBossBronze => Frame(frame, "unlock_title_wb_frame_bronze", "unlock_text_wb_frames"),
        _ => null,
    };

    /// <summary>
    /// The identifier that Show reads is also the one in Needs, so what is preloaded is what is
    /// shown.
    /// </summary>
    static FeatureFace Picture(string titleID, string textID, ContentIdentifier picture, Vector2 size) =>
        new(titleID, textID, image => image.Sprite = ContentManager.GetContent<Sprite>(picture), size) { Needs = picture };

    /// <summary>
    /// For a picture that is one member of a set of sprites: the whole set is preloaded, and the
    /// function picks from it. If the set is not there when the popup shows, the default sprite
    /// stands in.
    /// </summary>
    static FeatureFace Part<T>(string titleID, string textID, Func<T, Sprite?> picture, Vector2 size) where T : class =>
        new(titleID, textID, image => image.Sprite = ContentManager.GetContent<T>() is { } set ? picture(set) : SpriteProvider.DefaultSprite, size)
        { Needs = ContentIdentifierHelper.GetIdentifier(typeof(T)) };

    /// <summary>
    /// Only for unlocks that have an item: ToItem can return null, and its result is used here
    /// without a check. There is nothing in Needs, so the popup does not wait for this picture.
    /// </summary>
    static FeatureFace Item(string titleID, string textID, Unlock unlock) => new(titleID, textID, image =>
    {
        // Covers what the image showed before, until the item's own picture is there.
        image.Sprite = SpriteProvider.DefaultSprite;
        ItemSprites.LoadItem(image, ItemHelper.ToItem(unlock)!.Identifier);
    }, new(ItemSize));

    /// <summary>
    /// Takes a function instead of a sprite, so the icon is looked up when the popup shows it and
    /// not when the face is made. That matters for Unknown, which is made once, when the type is
    /// initialized.
    /// </summary>
    static FeatureFace Icon(string titleID, string textID, Func<Sprite> icon) => new(titleID, textID, image => image.Sprite = icon(), new(ItemSize));

    /// <summary>The head and shoulders of somebody who is painted from hat to boots.</summary>
    static FeatureFace Keeper(string titleID, string textID, string picture) =>
        new(titleID, textID, image => image.Picture = picture, new(408, 522)) { Place = new(-48, -70) };

    /// <summary>
    /// The page's header is looked up when the popup shows. A page without one passes an empty
    /// header on instead of null.
    /// </summary>
    static FeatureFace Help(string titleID, string textID, InfoType page) =>
        new(titleID, textID, image => InfoScreenHelper.SetSprite(InfoScreenHelper.GetHeaderImage(page) ?? new(), image), headerSize);

    /// <summary>
    /// Size and offset are those of all frames that are tried on; OfFrame overrides them where a
    /// frame differs.
    /// </summary>
    static FeatureFace Frame(FrameType frame, string titleID, string textID) => new(titleID, textID, image =>
    {
        image.Sprite = SpriteProvider.DefaultSprite;
        // The sprite reaches the image through the receiver from ShowLater, possibly after the
        // popup has opened, which is why the default sprite is set first and Needs stays empty.
        FrameSpriteHelper.GetFrameSprite((int)frame, image.ShowLater());
    }, frameSize)
    { Place = aboveRibbon, FramesHero = true };
}
