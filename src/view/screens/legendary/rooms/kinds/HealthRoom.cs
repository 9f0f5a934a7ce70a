/*
 * Plays a single drink at one of three attractions, which Type tells apart by place and sound.
 * Interacting sends SpecialUse, whose callback plays Drink at the left. Drink then either ends the
 * room or hands over to the loot.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>A fountain, the narrator's drink or a rainbow: mostly good for one's health.</summary>
public sealed class HealthRoom(DungeonRoomScreen screen) : ASideRoom(screen)
{
    const float SipSeconds = 1.8f;

    protected override bool HasVariants => Type == DungeonStep.Special_Life_Fountain;

    protected override Vector4? Anchors => Type switch
    {
        DungeonStep.Special_Rainbow => new(0.24f, 0.2357143f, 0.4976667f, 0.7217144f),
        DungeonStep.Special_Narrator => new(0.2781667f, 0.2214762f, 0.471f, 0.6301906f),
        _ => null,
    };

    (string Name, float Volume) Sound => Type switch
    {
        DungeonStep.Special_Rainbow => ("special_rainbow", 0.45f),
        DungeonStep.Special_Narrator => ("special_narrator_drink", 1),
        _ => ("special_life_fountain", 1),
    };

    public override void OnInteract()
    {
        BeginSuspense();
        Send(DungeonInteractionType.SpecialUse, () => PlayAt(SpecialLeft, Drink()));
    }

    IEnumerable<Wait> Drink()
    {
        SoundPlayer.StopVoice();
        // Without animation or a playable effect group, the sound and its 1.8 seconds of waiting
        // are both dropped and the drink is shown at once.
        if (IsAnimated && SoundPlayer.CanPlaySoundGroup(SoundType.Effect))
        {
            SoundPlayer.LoadAndPlay($"sounds/dot/special/{Sound.Name}", SoundType.Effect, Sound.Volume);
            yield return Wait.Seconds(SipSeconds);
        }
        yield return Await(ShowDrink());
        EndScene();
        // EndRoom gets the first word, and loot follows only if it returns false.
        if (!EndRoom(Dungeons.Status)) Loot();
    }
}
