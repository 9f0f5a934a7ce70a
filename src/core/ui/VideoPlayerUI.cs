/*
 * Declares a component type that adds no members to its base.
 */
namespace KestroGames.Core.UI;

public class VideoPlayerUI : Component;
