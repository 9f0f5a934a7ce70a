/*
 * Stages the cup game by queueing steps on three cups and a ball in advance; in a shuffle each of
 * the four gets equally many steps, which keeps them in the same beat. While steps are queued,
 * CurrentPosition runs ahead of the picture and holds the place a cup will have after them.
 * Shuffle stores its callback in shuffled; the end of the animations or a skip leads to
 * SkipAnimation, which frees the cups for a choice. Reveal then lifts what the result asks for.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Three cups and a ball, which act in beats. The shuffle is only for show: the world has decided already.</summary>
public sealed class CupTable : AnimationController
{
    /// <summary>
    /// Passes count from 0, so one round is four swaps, the gathering at pass 4, and three more
    /// swaps.
    /// </summary>
    const int Passes = 8, GatheringPass = 4, PortraitSpeed = 15, LandscapeSpeed = 20;

    [Bound] List<ShellCup> cups = null!;
    [Bound] List<RectTransform> cupPlaces = null!;
    [Bound] AnimatorView ball = null!;
    /// <summary>Covers the table during the shuffle, which a click skips.</summary>
    [Bound] SceneObject clickArea = null!;

    /// <summary>
    /// Set just while a shuffle runs; null makes SkipAnimation do nothing, as when the animations
    /// of Reveal end.
    /// </summary>
    Action? shuffled;

    static int Speed => ScreenManager.IsPortrait ? PortraitSpeed : LandscapeSpeed;
    Vector3 Middle => cupPlaces[1].Position;

    /// <param name="number">From 1.</param>
    public ShellCup Cup(int number) => cups[number - 1];

    /// <summary>All cups stand in their places, and none can be chosen.</summary>
    public void Clear()
    {
        ClearAnimations();
        shuffled = null;
        clickArea.Active = ball.Object.Active = false;
        foreach (var (cup, place) in cups.Zip(cupPlaces)) cup.PutDown(place.Position);
        SetCupsInteractable(false);
    }

    /// <param name="ended">Called when a cup can be chosen.</param>
    public void Shuffle(Action ended)
    {
        Clear();
        foreach (var cup in cups) cup.AddUpAnimation(playSound: cup == cups[0]);
        ball.AddShowAtAnimation(Middle);
        foreach (var cup in cups) cup.AddDownAnimation(playSound: cup == cups[0]);
        ball.AddWaitAnimation();
        AddPasses();
        // The first round is queued by now, so the ball appears where this cup will stand after
        // it, not where it stands at the moment.
        AddReveal(AnyOf(cups));
        AddPasses();
        shuffled = ended;
        clickArea.Active = true;
    }

    /// <summary>Ends the shuffle, whether it is over or not.</summary>
    public void SkipAnimation()
    {
        // The callback is taken out first because Clear sets the field to null.
        if (shuffled is not { } ended) return;
        Clear();
        SetCupsInteractable(true);
        ended();
    }

    /// <summary>Lifts the chosen cup; after a loss also another one, which has the ball.</summary>
    public void Reveal(ShellCup chosen, bool won)
    {
        Clear();
        if (won)
        {
            AddReveal(chosen);
            return;
        }
        var holder = AnyOf([.. cups.Where(cup => cup != chosen)]);
        chosen.AddUpAnimation(playSound: true);
        holder.AddUpAnimation(playSound: true);
        ball.AddShowAtAnimation(holder.CurrentPosition);
    }

    protected override void OnWake()
    {
        animationViews = [.. cups, ball];
        AllAnimationsEnded += SkipAnimation;
    }

    void SetCupsInteractable(bool interactable)
    {
        foreach (var cup in cups)
        {
            cup.Button.Interactable = interactable;
            cup.Button.ForceStateUpdate();
        }
    }

    void AddPasses()
    {
        for (int pass = 0; pass < Passes; pass++)
            if (pass == GatheringPass) AddGathering();
            else AddSwap(playSound: pass == 0);
    }

    void AddGathering()
    {
        // Each cup returns to the place with its own index, so the swaps before the gathering
        // leave no trace in the order. Every cup gets two steps here, and so does the ball.
        foreach (var (cup, place) in cups.Zip(cupPlaces))
        {
            cup.AddMoveAndWaitAnimation(Middle, Speed);
            cup.AddMoveAnimation(cup.CurrentPosition = place.Position, Speed);
        }
        ball.AddHideAnimation();
        ball.AddHideAnimation();
    }

    void AddSwap(bool playSound)
    {
        var resting = AnyOf(cups);
        var pair = cups.FindAll(cup => cup != resting);
        (pair[0].CurrentPosition, pair[1].CurrentPosition) = (pair[1].CurrentPosition, pair[0].CurrentPosition);
        // The positions have been exchanged above, so each cup of the pair moves to where the
        // other one stood.
        foreach (var cup in pair) cup.AddMoveAnimation(cup.CurrentPosition, Speed);
        resting.AddWaitAnimation(playSound ? "sounds/shellgamer/cup_move" : "");
        ball.AddHideAnimation();
    }

    void AddReveal(ShellCup holder)
    {
        holder.AddUpAnimation(playSound: true);
        holder.AddDownAnimation(playSound: true);
        ball.AddShowAtAnimation(holder.CurrentPosition);
        ball.AddWaitAnimation();
        foreach (var cup in cups.Where(cup => cup != holder))
        {
            cup.AddWaitAnimation();
            cup.AddWaitAnimation();
        }
    }

    static ShellCup AnyOf(List<ShellCup> some) => some[Rand.Shared.Range(0, some.Count)];
}
