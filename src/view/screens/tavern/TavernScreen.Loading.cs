/*
 * Holds the tavern back until its content and the picture of whoever offers quests are there.
 * DoPreloadAssets starts the loading, and CheckPreloadAssets tests whether all has come;
 * ShowQuestgiver calls it again after each picture. Once nothing is missing, isPreloading is
 * cleared, the model is shown and OnPreloadedAssets is called.
 */
namespace KestroGames.Varnquist.View.Screens;

// What must be there before the tavern shows.
partial class TavernScreen
{
    const string QuestgiverBundleRoot = "tavern/questgivers/";

    public static readonly ContentIdentifier BarOverlays = new(typeof(ProgressbarOverlayAssets), "ui/progressbaroverlay", "progressbaroverlay");

    /// <summary>
    /// Quest givers already asked for, so that each picture is loaded once; a failure takes the
    /// index out again, and the next call retries.
    /// </summary>
    readonly HashSet<int> requestedQuestgivers = [];

    /// <summary>The pictures of the bars of thirst, journey and watch; null until a screen has loaded them.</summary>
    public static ProgressbarAssets? LoadedBars => ContentManager.GetContent<ProgressbarAssets>(BarAssets);

    public static ProgressbarOverlayAssets? LoadedBarOverlays => ContentManager.GetContent<ProgressbarOverlayAssets>(BarOverlays);

    bool updateBackground, isPreloading;

    /// <summary>
    /// Worked out at each read, because the name depends on how the screen is held: upright it is
    /// "progressbarassets_portrait".
    /// </summary>
    public static ContentIdentifier BarAssets
    {
        get
        {
            string name = "progressbarassets_" + (ScreenManager.IsPortrait ? "portrait" : "landscape");
            return new(typeof(ProgressbarAssets), "ui/" + name, name);
        }
    }

    /// <summary>
    /// Also built at each read, so expeditions, Advent and the current event count as they are at
    /// that moment.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets)), ContentIdentifierHelper.GetIdentifier(typeof(BaseTavernSprites)), BarAssets, BarOverlays,
        .. GameModel.Expeditions.TavernOptions.Length > 0 ? new[] { ContentIdentifierHelper.GetIdentifier(typeof(EncounterConfig)) } : [],
        .. TavernAdventCandleHolder.Advent > 0 ? new[] { ContentIdentifierHelper.GetIdentifier(typeof(TavernAdventCandleHolder)) } : [],
        .. TavernEventSprites.Of(SpecialEventProvider.GetCurrentEvent()) is { } sprites ? new[] { sprites } : [],
    ];

    public override void DoPreloadAssets()
    {
        keepsLook = false;
        // Must be set before the picture is requested, or a check made on its arrival would return
        // at once.
        isPreloading = true;
        LoadQuestgiverImages();
        base.DoPreloadAssets();
    }

    public override void CheckPreloadAssets()
    {
        if (!isPreloading || !ContentManager.HasContent(PreloadList)) return;
        // No background means not yet furnished. ShowFaces always leaves some sprite there, if
        // only the default, so the lights are not instantiated twice.
        if (backgroundImage.Sprite == null) Furnish();
        if (updateBackground) ShowFaces();
        if (questGiverIndex != NoQuestgiverIndex && questgiverImages[questGiverIndex].Sprite == null) return;
        // Cleared before the two calls below, so a check that they set off ends at its first line.
        isPreloading = false;
        OnTavernModelChanged();
        OnPreloadedAssets();
    }

    void Furnish()
    {
        var assets = ContentManager.GetContent<TavernAssets>();
        if (assets?.LightsTemplate is { } lights) Templates.Instantiate(lights, lightContainer).Active = true;
        if (pillarImage != null) pillarImage.Sprite = assets?.PillarSprite;
        ShowFaces();
    }

    void ShowFaces()
    {
        if (ContentManager.GetContent<BaseTavernSprites>() is not { } sprites) return;
        backgroundImage.Sprite = sprites.BackgroundImageSprite ?? SpriteProvider.DefaultSprite;
        Light(shellgamerButton, sprites.ShellGamerOverlaySprite);
        Light(barkeeperButton, sprites.BarkeeperOverlaySprite);
        Light(guardButton, sprites.GuardOverlaySprite);
    }

    static void Light(KestroButton button, Sprite? sprite) => button.Sprites = new() { Highlighted = sprite, Pressed = sprite };

    /// <summary>Shows who offers quests now; nobody while the character is busy, or has neither thirst nor beer left.</summary>
    void LoadQuestgiverImages()
    {
        bool isNobodyNeeded = ActionStatus != ActionStatus.None || !Tavern.AdventureTimeLeft && Tavern.BeerBought >= Tavern.MaxBeerAvailable;
        QuestGiverIndex = isNobodyNeeded ? NoQuestgiverIndex : QuestLocaHelper.QuestGiverIndex(GameModel);
        if (QuestGiverIndex == NoQuestgiverIndex || !requestedQuestgivers.Add(QuestGiverIndex)) return;
        // Kept for the callbacks, since somebody else may sit at the table by the time the picture
        // arrives.
        int index = QuestGiverIndex;
        string name = QuestGiverType.ToBundleString() + ContentIdentifierHelper.Suffix;
        AssetBundleManager.LoadAsset<QuestGiverSprite>(QuestgiverBundleRoot + name, name, sprites => ShowQuestgiver(index, sprites), failed: () =>
        {
            requestedQuestgivers.Remove(index);
            ShowQuestgiver(index, null);
        });
    }

    void ShowQuestgiver(int index, QuestGiverSprite? sprites)
    {
        var image = questgiverImages[index];
        // The default also stands in after a failed load; with no sprite at all,
        // CheckPreloadAssets would go on waiting.
        image.Sprite = sprites?.BodySprite ?? SpriteProvider.DefaultSprite;
        if (image.Get<KestroButton>() is { } button) Light(button, sprites?.HoverSprite);
        CheckPreloadAssets();
    }
}
