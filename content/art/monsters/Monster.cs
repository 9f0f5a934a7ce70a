namespace KestroGames.Content;

/// <summary>A creature of its own family. It picks its looks when made, so that its parts agree.</summary>
abstract class Monster(Figure figure) : Creature(figure)
{
    public abstract void Draw();
}
