namespace KestroGames.Varnquist.View.Components;

/// <summary>The three guards of the town. They stand about, and do a little more when they are spoken to.</summary>
public sealed class TownGuards : Component, ITownFeature
{
    const int WithNightFrames = 1;
    /// <summary>How much faster than standing about.</summary>
    const float Hurried = 10, Answering = 3;

    [Bound] List<SpriteFrameAnimation> guards = [];
    [Bound] List<KestroButton> guardButtons = [];
    [Bound] SceneObject guardSdFireOverlay = null!;

    readonly bool[] playGuardReaction = new bool[3];
    TownAnimationSprites? sprites;

    TownAnimationSprites? Sprites => sprites ??= ContentManager.GetContent<TownAnimationSprites>();

    /// <summary>The second guard has a fire, and frames of his own for the night; the others take its colour.</summary>
    public void SetSprites(Daytime currentDaytime, Color tintColor, bool isSD)
    {
        if (Sprites == null) return;
        foreach (var button in guardButtons) button.Object.Active = !isSD;
        guardSdFireOverlay.Active = isSD;
        for (int i = 0; i < guards.Count; i++)
        {
            var guard = guards[i];
            if (i != WithNightFrames && guard.Image is { } image) image.Color = tintColor;
            if (guard.AnimationFrames == Reaction(i, currentDaytime) || guard.AnimationFrames == Idle(i, currentDaytime)) continue;
            guard.AnimationFrames = Idle(i, currentDaytime);
            guard.UpdateFrame();
        }
    }

    /// <param name="guardIndex">From 1. Who is in the middle of something finishes it first, though in a hurry.</param>
    public void TryPlayGuardReaction(int guardIndex)
    {
        int i = guardIndex - 1;
        playGuardReaction[i] = true;
        if (guards[i].CurrentAnimationFrame == 0) OnGuardAnimationEnded(guardIndex);
        else if (guards[i].AnimationFrames == Idle(i, TownScreen.CurrentDaytime)) guards[i].SpeedModifier = Hurried;
    }

    public void OnGuardAnimationEnded(int guardIndex)
    {
        int i = guardIndex - 1;
        var guard = guards[i];
        var idle = Idle(i, TownScreen.CurrentDaytime);
        var next = playGuardReaction[i] ? Reaction(i, TownScreen.CurrentDaytime) : idle;
        if (!playGuardReaction[i] && guard.AnimationFrames == idle) return;
        guard.SpeedModifier = playGuardReaction[i] ? Answering : 1;
        playGuardReaction[i] = false;
        guard.AnimationFrames = next;
        guard.PlayFromStart();
    }

    public void OnStateUpdate(ANavigationButtonData data) { }

    List<Sprite> Idle(int guard, Daytime daytime) => guard switch
    {
        0 => Sprites!.Guard1IdleFrames,
        WithNightFrames => daytime == Daytime.Night ? Sprites!.Guard2IdleNightFrames : Sprites!.Guard2IdleDayFrames,
        _ => Sprites!.Guard3IdleFrames,
    };

    List<Sprite> Reaction(int guard, Daytime daytime) => guard switch
    {
        0 => Sprites!.Guard1ReactionFrames,
        WithNightFrames => daytime == Daytime.Night ? Sprites!.Guard2ReactionNightFrames : Sprites!.Guard2ReactionDayFrames,
        _ => Sprites!.Guard3ReactionFrames,
    };
}
