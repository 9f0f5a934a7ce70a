/*
 * Wraps common steps in their animation objects and appends them to the queue of a view. Nothing
 * happens at the call itself: the steps run in the order they were added, once AnimationController
 * takes them out.
 */
namespace KestroGames.Core.UI;

/// <summary>Short ways to queue the usual steps.</summary>
public static class AnimationHelper
{
    public static void AddHideAnimation(this AnimatorView view) => view.Queue.AddAnimation(new HideAnimation(view.Object));

    /// <summary>
    /// Only X of the position counts. The height is read from the object now, while queuing, so a
    /// move queued earlier that changes Y is not taken into account.
    /// </summary>
    public static void AddShowAtAnimation(this AnimatorView view, Vector3 position) =>
        view.Queue.AddAnimation(new ShowAtAnimation(view.Object, position));

    /// <summary>A beat of doing nothing, perhaps with a sound.</summary>
    public static void AddWaitAnimation(this AnimatorView view, string audioPath = "") => view.Queue.AddAnimation(new WaitAnimation(
        audioPath == "" ? null : () => SoundPlayer.LoadAndPlay(audioPath, SoundType.Effect, 1, singleInstance: true, restartExisting: true)));

    public static void AddMoveAnimation(this AnimatorView view, Vector3 target, int speed) =>
        view.Queue.AddAnimation(new MoveAnimation(view.Rect, target, speed));

    /// <summary>
    /// Holds the beat a little longer than AddMoveAnimation, because the step ends only after its
    /// rest.
    /// </summary>
    public static void AddMoveAndWaitAnimation(this AnimatorView view, Vector3 target, int speed) =>
        view.Queue.AddAnimation(new MoveAndWaitAnimation(view.Rect, target, speed));
}
