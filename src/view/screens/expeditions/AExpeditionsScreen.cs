namespace KestroGames.Varnquist.View.Screens;

/// <summary>A station of an expedition that fills the screen, in the place where the expedition is.</summary>
public abstract class AExpeditionsScreen<T> : AVQScreen<T> where T : class, IScreenProperties
{
    [Bound] Image background = null!;
    [Bound] Image knoll = null!;

    public override NavigationSection NavigationSection => NavigationSection.Adventure;
    public override string AmbientSound => ExpeditionsSounds.GetExpeditionLocationSoundPath(Expeditions.Location);

    public override ContentIdentifier[] PreloadList =>
    [
        BackgroundIdentifier, KnollIdentifier,
        ContentIdentifierHelper.GetIdentifier(typeof(ExpeditionsCrossroadSprites)),
        ContentIdentifierHelper.GetIdentifier(typeof(ExpeditionsQuestResultSprites)),
        ContentIdentifierHelper.GetIdentifier(typeof(ExpeditionsResultSprites)),
        .. Expeditions.BonusEncounters.Union([EncounterID.Dummy1, Expeditions.QuestEncounter]).Where(encounter => encounter != EncounterID.None)
            .Select(ExpeditionsViewHelper.GetEncounterCycleContentIdentifier),
    ];

    protected Expeditions Expeditions => GameModel.Expeditions;

    /// <summary>Neither closed nor about to give way to another screen.</summary>
    protected bool IsCurrent => screenManager.CurrentScreen == this;

    ContentIdentifier BackgroundIdentifier => ContentIdentifierHelper.GetIdentifier(BackgroundType.Expeditions, Expeditions.Location);

    /// <summary>The ground with the three ways, in the soil of the place.</summary>
    ContentIdentifier KnollIdentifier => new(typeof(Sprite), $"expeditions/knoll{Expeditions.Location}", ScreenManager.IsPortrait ? "tall" : "wide");

    public override void OnOpenScreen()
    {
        const float WideShape = 0.7f;
        background.Sprite = ContentManager.GetContent<Sprite>(BackgroundIdentifier);
        background.Rect.SetSize(1, background.Rect.Size.X * (BackgroundHelper.HasExpeditionBackground(Expeditions.Location) ? 1 : WideShape));
        knoll.Sprite = ContentManager.GetContent<Sprite>(KnollIdentifier);
    }

    /// <summary>Leads on when the expedition has left this station unseen, as after an answer that was lost.</summary>
    /// <param name="button">Locked while the station's own request is under way.</param>
    protected void FollowState(ExpeditionState shown, Selectable button) => Follow(Expeditions, () =>
    {
        if (IsCurrent && !button.Locked && Expeditions.State != shown) new EnterExpeditionsAction().Execute();
    });

    /// <summary>A step names only a choice. While another is under way, or its answer lost, it would choose at a station that nobody saw.</summary>
    protected static bool MayProceed() => !ARequest.IsRequestInProgress("ExpeditionProceed") && PollingSystem.IsUpToDate();

    protected void TryOpenFta() => ExpeditionsViewHelper.TryOpenExpeditionsFta(Type, GameModel);
}
