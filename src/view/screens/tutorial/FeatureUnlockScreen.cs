/*
 * Shows the face of an unlocked feature, reports the unlock and closes only when that report has
 * ended. Opening fills the popup from FeatureFace; once it is open, UnlockFeature runs and its
 * callback sets featureUnlocked. A click on close records that the player agrees to be led on and
 * starts a routine that waits for that flag before it lets the base class close.
 * AfterCloseClickedAction then turns the agreement into the command to go to the feature.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Celebrates something that the character can do from now on, and leads there.</summary>
public sealed class FeatureUnlockScreen : ASpecialScreen
{
    /// <summary>Of a frame's side, which its opening and some of its border take.</summary>
    const float FramedPart = 0.85f;

    [Bound] LocaText featureHeader = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] Image image = null!;
    [Bound] SceneObject frameObject = null!;
    [Bound] RectTransform backing = null!;
    [Bound] PortraitComponent portrait = null!;

    /// <summary>
    /// Both belong to one showing and are reset at each opening. The second means that the report
    /// has ended, not that it succeeded.
    /// </summary>
    bool userAgreedToRedirect, featureUnlocked;
    /// <summary>
    /// The routine of the latest click. While it still waits, further clicks are ignored, so the
    /// popup is not closed twice.
    /// </summary>
    Routine? closing;

    public override ScreenType Type => ScreenType.FeatureUnlock;
    public override ContentIdentifier[] PreloadList => FeatureFace.Of(Properties.Unlock)?.Needs is { } needed ? [needed] : [];

    /// <summary>Whoever closes it in another way stays where he is.</summary>
    public override ACommand? AfterCloseClickedAction => !userAgreedToRedirect ? null
        : UnlockHelper.GetNavigationSectionForComplexUnlockFlow(Properties.Unlock, out _) ? new OpenTownCommand()
        : Properties.UnlockedFeature switch
        {
            UnlockType.WheelOfFortune => new OpenFeatureAction(NavigationSection.Wheel),
            UnlockType.HolyGrail => new OpenRankingCommand(RankingType.Heroes, rank: null, showLureButton: false),
            UnlockType.Doll => new ShowCompanionCommand(CompanionType.Doll),
            UnlockType.Frame => new OpenOptionsCommand(OptionScreenTab.Settings, SettingsTab.Character),
            UnlockType.Companions => new OpenFeatureAction(NavigationSection.Companion1),
            UnlockType.DiceGame => new OpenDiceGameCommand(),
            _ => null,
        };

    public override void OnOpenScreen()
    {
        userAgreedToRedirect = featureUnlocked = false;
        Show(FeatureFace.Of(Properties.Unlock));
        // The grail's marks belong to the pages that are known.
        if (Properties.UnlockedFeature == UnlockType.HolyGrail) new PlayerPollScrapbookRequest().Execute();
        // These two are only logged; the popup is filled already and opens as usual.
        if (Properties.Unlock is { Type: UnlockType.Toilet, ID: (2 or 3) and var flush })
            Log.Error($"{(flush == 2 ? "2nd" : "3rd")} flush unlock no longer supported");
        Celebrate();
        OnUpdate();
    }

    void Show(FeatureFace? face)
    {
        // An unknown feature still gets a popup with a general text, so that it can be reported
        // and closed like any other.
        if (face == null) Log.Error($"FeatureUnlockScreen: Unhandled feature '{Properties.UnlockedFeature}'");
        face ??= FeatureFace.Unknown;
        frameObject.Active = !face.HidesFrame;
        // Without the popup's frame the backing has to shrink, to stay behind the border of the
        // picture that is now the frame.
        backing.LocalScale = new(face.HidesFrame ? FramedPart : 1);
        featureHeader.TextID = face.TitleID;
        descriptionText.TextID = face.TextID;
        face.Show(image);
        image.Rect.AnchoredPosition = face.Place;
        image.Rect.SetSize(face.Size);
        portrait.Object.Active = face.FramesHero;
        if (face.FramesHero) TryOn(face);
        if (face.Sound is { } sound) SoundPlayer.LoadAndPlay(sound, restartExisting: true);
        else PlayJingle();
    }

    void TryOn(FeatureFace frame)
    {
        portrait.SetPlayer(GameModel.Players.Own, Type);
        // Comes after SetPlayer, so that the hero does not wear a frame of his own inside the new
        // one.
        portrait.Decoration.SelectedFrame = 0;
        portrait.Rect.AnchoredPosition = frame.Place;
        // The hero has to fit into the opening: a frame of 252 leaves him 252 * 0.85 = 214.2, the
        // gold one of 300 leaves 255.
        portrait.Rect.SetSize(frame.Size * FramedPart);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        var shown = Properties;
        // The answer may come when the popup already shows another unlock. Comparing the
        // properties keeps a late answer from releasing that one, and |= keeps a flag that is
        // already set.
        UnlockFeature(GameModel, shown.Unlock, () => featureUnlocked |= shown == Properties);
    }

    public override void OnCloseClicked()
    {
        if (closing is { Ended: false }) return;
        userAgreedToRedirect = true;
        closing = Run(CloseWhenUnlocked());
    }

    IEnumerable<Wait> CloseWhenUnlocked()
    {
        // A report that ended before the click lets the popup close without a wait.
        if (!featureUnlocked) yield return Wait.Until(() => featureUnlocked);
        base.OnCloseClicked();
    }

    /// <summary>The town shows the building's opening next, also to those who did not want to be led there.</summary>
    public override void OnCloseScreen()
    {
        if (UnlockHelper.GetNavigationSectionForComplexUnlockFlow(Properties.Unlock, out var section)) TownScreen.NavigationSectionToUnlockNext = section;
    }

    /// <summary>Tells the server that the player has taken note, if it waits for that.</summary>
    /// <param name="postUnlockAction">Whatever became of it.</param>
    public static void UnlockFeature(GameModel model, Unlock unlock, Action? postUnlockAction)
    {
        // A negative ID, or an unlock that is not listed for the player, has nothing to report:
        // the action runs before this method returns.
        if (unlock.ID < 0 || !model.Players.Own.FeatureUnlocks.Contains(unlock))
        {
            postUnlockAction?.Invoke();
            return;
        }
        new UnlockFeatureRequest(unlock)
        {
            Ended = response =>
            {
                // The model is changed first, so the action already finds it up to date.
                if (response is { Success: true }) Remember(model, unlock.Type);
                postUnlockAction?.Invoke();
            },
        }.Execute();
    }

    /// <summary>
    /// Brings the local model in line for the two types that leave a mark in it. Changed is called
    /// last, so that whoever reacts to it reads the new flag.
    /// </summary>
    static void Remember(GameModel model, UnlockType type)
    {
        if (type == UnlockType.TrainingCampDungeon) model.Dungeons.ShowTrainingCampComic = true;
        if (type != UnlockType.WheelOfFortune) return;
        model.Wheel.UnlockedWheel2 = true;
        model.Wheel.Changed();
    }
}
