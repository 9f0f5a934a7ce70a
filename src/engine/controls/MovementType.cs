/*
 * Names three kinds of movement; an unset value is Unrestricted.
 */
namespace KestroGames.Engine;

public enum MovementType { Unrestricted, Elastic, Clamped }
