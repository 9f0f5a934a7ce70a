/*
 * Stacks children from the top down, by having ALineLayout advance along y.
 */
namespace KestroGames.Engine;

public class Column : ALineLayout
{
    protected override int Axis => 1;
}
