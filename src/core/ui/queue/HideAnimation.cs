/*
 * Deactivates the target as the start action of a WaitAnimation, so the step has ended as soon as
 * it starts.
 */
namespace KestroGames.Core.UI;

public sealed class HideAnimation(SceneObject target) : WaitAnimation(() => target.Active = false);
