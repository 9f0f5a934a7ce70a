/*
 * Fills the room with water for the length of a spoken line. SetBackground lays an empty blue fill
 * over the scene, and Start sets Rise going on step 0. Meanwhile the player may cross by
 * OnInteract, which sends SpecialUse; if he does not, Rise sends SpecialIgnore when the speech is
 * over. Both lead to LeaveRoom, which shows the life and walks out.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>The water rises for as long as the narrator talks. Whoever hears him out is washed through the room.</summary>
public sealed class WaterRoom(DungeonRoomScreen screen) : ADungeonRoom(screen)
{
    const string Speaker = "dot/special_water", Line = "special_water";

    /// <summary>The share of the room's height at which the torches go out.</summary>
    const float TorchHeight = 0.54f;

    static readonly Color water = new(0, 0.5f, 1, 0.254902f);

    public override bool HasUpArrowInteraction => true;
    public override IEnumerable<ContentIdentifier> Content => [];

    /// <summary>
    /// Sets both fills together, from 0 for empty to 1 for full, so that surface and effect stay at
    /// one height.
    /// </summary>
    float Level
    {
        set => Scenery.Overlay.FillAmount = Scenery.WaterEffect.FillAmount = value;
    }

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        Scenery.Background.Sprite = roomSprites.EventRoom;
        var surface = Scenery.Overlay;
        RoomScenery.Show(surface, SpriteProvider.PixelSprite);
        surface.Color = water;
        surface.Type = ImageType.Filled;
        surface.Fill = FillDirection.BottomToTop;
        Scenery.WaterEffect.Object.Active = true;
        Level = 0;
    }

    public override void Start()
    {
        base.Start();
        // On any later step the water stays at 0 and the narrator is silent.
        if (Dungeons.CurrentStep == 0) Screen.Run(Rise());
    }

    public override void OnInteract() => Send(DungeonInteractionType.SpecialUse, LeaveRoom);

    public override void OnLeft() => SoundPlayer.Stop(Line);

    protected override void LeaveRoom()
    {
        ShowLife();
        WalkThrough(SpecialCenterExit);
    }

    IEnumerable<Wait> Rise()
    {
        Play($"dot/special/{Line}", 0.85f);
        AudioClip? speech = null;
        AssetBundleManager.LoadAsset<AudioClip>(VoiceLines.NameOf(VoiceLines.PathOf(Speaker), Line, 0), clip => speech = clip);
        // The clip's length sets the pace of the rise, so the water waits until it is loaded.
        yield return Wait.Until(() => speech != null);
        new PlayVoiceAction(Speaker, Line).Execute();
        bool isLit = true;
        foreach (float level in Stepper.Shares((float)speech!.Seconds))
        {
            Level = level;
            // The flag lets the torches go out just once, at the first level above 0.54, although
            // later levels exceed it too.
            if (isLit && level > TorchHeight)
            {
                isLit = false;
                Play("dot/misc/torch_off");
                Screen.PutOutLights();
            }
            yield return Stepper.Pause;
        }
        // The player may have chosen during the speech. Then the choices are gone or the step has
        // moved on, and a second request must not follow.
        if (!Screen.OffersChoices || Dungeons.CurrentStep != 0) yield break;
        // Comes before sending, so that no choice can slip in beside the request.
        Screen.DisallowInteraction();
        Send(DungeonInteractionType.SpecialIgnore, LeaveRoom);
    }
}
