/*
 * Lines children up from left to right, by having ALineLayout advance along x.
 */
namespace KestroGames.Engine;

public class Row : ALineLayout
{
    protected override int Axis => 0;
}
