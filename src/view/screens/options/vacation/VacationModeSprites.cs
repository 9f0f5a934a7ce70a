/*
 * Holds the pictures for both holiday screens, any of which may be null.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("vacationmodesprites", "VacationModeSprites")]
public sealed class VacationModeSprites
{
    public Sprite? VacationIsland { get; set; }
    public Sprite? VacationClosedChest { get; set; }
    public Sprite? VacationOpenChest { get; set; }
}
