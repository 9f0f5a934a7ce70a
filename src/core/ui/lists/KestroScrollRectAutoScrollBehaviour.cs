/*
 * Chooses how KestroScrollRect.OnUpdate steps towards its goal: by a share of the remaining way,
 * or by a fixed distance a second.
 */
namespace KestroGames.Core.UI;

public enum KestroScrollRectAutoScrollBehaviour { DecliningSpeed, ConstantSpeed }
