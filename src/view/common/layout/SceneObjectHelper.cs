/*
 * Destroys the first active child in child order; without one, nothing happens.
 */
namespace KestroGames.Varnquist.View.Components;

public static class SceneObjectHelper
{
    public static void RemoveFirstActiveChild(RectTransform parent) => parent.Children.FirstOrDefault(child => child.Object.Active)?.Object.Destroy();
}
