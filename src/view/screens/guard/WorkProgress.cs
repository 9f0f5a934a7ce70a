/*
 * Fills the bar, moves the particle barrier along with it and counts down the time of a running
 * watch. The screen calls Init first, then UpdateWorking with each update, and CleanUp on closing.
 * Once the time is up, UpdateWorking sends the request for the wage, and a successful answer marks
 * the work as finished in the game state.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows how far a watch is, and asks for the wage when it is over.</summary>
public sealed class WorkProgress : Component
{
    [Bound] Image bar = null!;
    [Bound] Image embers = null!;
    [Bound] SceneObject effect = null!;
    [Bound] SceneObject smokeEffect = null!;
    [Bound] ParticleEffectManager particleEffects = null!;
    [Bound] ParticleEffectManager smokeParticleEffects = null!;
    [Bound] RectTransform particleBarrier = null!;
    [Bound] LocaText progressText = null!;

    /// <summary>
    /// Keeps the repeated updates from sending the request again. It stays set after a failure,
    /// until AskAgain or Init clears it.
    /// </summary>
    bool sentWorkFinished;

    static GameModel GameModel => GameModelManager.CurrentGameModel;
    static GameStateMachine State => GameModel.GameStateMachine;

    public void Init(ProgressbarAssets? assets, ProgressbarOverlayAssets? overlays)
    {
        bar.Sprite = assets?.WorkBar;
        embers.Sprite = overlays?.Embers;
        Spawn(particleEffects, effect);
        Spawn(smokeParticleEffects, smokeEffect);
        sentWorkFinished = false;
    }

    public void CleanUp()
    {
        particleEffects.CleanUp();
        smokeParticleEffects.CleanUp();
    }

    public void UpdateWorking()
    {
        Show(Math.Max(0, (long)State.ActionSecondsLeft));
        if (State.ActionHasEnded) TryFinishWork();
    }

    static void Spawn(ParticleEffectManager manager, SceneObject template)
    {
        // Calling Init again while effects exist adds no second set.
        if (!manager.HasEffects) manager.Spawn(new() { Templates = [template], SpawnPositions = [template.Rect], Lifetime = 0 });
    }

    void Show(long secondsLeft)
    {
        long whole = State.TotalActionDuration;
        // A duration of 0 or less counts as full, which avoids dividing by zero. With 900 of 3600
        // seconds left the bar stands at 0.75, and on a bar 400 wide the barrier moves to 300.
        bar.FillAmount = whole <= 0 ? 1 : Math.Clamp((float)(whole - secondsLeft) / whole, 0, 1);
        particleBarrier.AnchoredPosition = particleBarrier.AnchoredPosition with { X = bar.FillAmount * bar.Rect.Size.X };
        embers.SetAlpha(Math.Clamp(MathF.Sin(Time.Wave), 0, 1));
        string left = TimeLocaHelper.LocalizeDuration(secondsLeft, showMinuteZeros: false, showLeadingMinuteZero: true,
            showReadyText: true, allowSeconds: true);
        progressText.SetValues(left, TimeLocaHelper.LocalizeWorkTime(GameModel.Server.ToLocalDateTime(State.ActionEndTime)));
    }

    /// <summary>After a request that has failed.</summary>
    public void AskAgain() => sentWorkFinished = false;

    void TryFinishWork()
    {
        // If such a request is already under way the flag stays clear, so a later update tries
        // again.
        if (sentWorkFinished || ARequest.IsRequestInProgress("PlayerWorkFinished")) return;
        sentWorkFinished = true;
        new PlayerWorkFinishedRequest { ResponseAction = OnFinished }.Execute();
    }

    static void OnFinished(Response response)
    {
        if (!response.Success) return;
        State.WorkFinished = true;
        SoundPlayer.LoadAndPlay("sounds/misc/jingle", singleInstance: true);
    }
}
