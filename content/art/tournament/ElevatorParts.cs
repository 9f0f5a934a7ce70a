/*
 * Lists the pictures of the lift under their names, with a size and a painter for each. A painter
 * builds a new LiftCabin or LiftFittings on the pen that it is given, so pictures share no drawing
 * state. Sizes that the drawing code also reckons with come from its constants; the others are
 * written out here and must agree with the coordinates in LiftFittings.
 */
namespace KestroGames.Content;

/// <summary>The lift that the guilds ride down: "elevator/elevatordoorleft".</summary>
[Draws("elevator")]
sealed class ElevatorParts : ListedPainter
{
    /// <summary>
    /// Extra room goes to the cabin alone. The surround has the same size but gets none, as it
    /// paints nothing for it.
    /// </summary>
    public override SKRect Further(ArtName name) => name[1] == "elevator" ? LiftCabin.Further : SKRect.Empty;

    public ElevatorParts()
    {
        SKSizeI cabin = new(LiftCabin.Width, LiftCabin.Height);
        SKSizeI door = new(LiftFittings.DoorWidth, LiftFittings.DoorHeight);
        Add("elevator", cabin, pen => new LiftCabin(pen).Cabin());
        Add("surround", cabin, pen => new LiftCabin(pen).Surround());
        Add("elevatordoorleft", door, pen => new LiftFittings(pen).Door(-1));
        Add("elevatordoorright", door, pen => new LiftFittings(pen).Door(1));
        Add("elevatorconsole", new(170, 600), pen => new LiftFittings(pen).Console());
        Add("elevatorbutton", new(150, 150), pen => new LiftFittings(pen).Button(isLit: false));
        Add("elevatorbuttonselected", new(150, 150), pen => new LiftFittings(pen).Button(isLit: true));
        Add("needle", new(260, 260), pen => new LiftFittings(pen).Needle());
        Add("lamp", new(200, 300), pen => new LiftFittings(pen).Lamp());
        Add("chain", new(LiftFittings.ChainWidth, LiftFittings.ChainPeriod), pen => new LiftFittings(pen).ChainLinks());
        Add("swipe", new(260, 180), pen => new LiftFittings(pen).SwipingHand());
        Add("plate", new(160, 72), pen => new LiftFittings(pen).Plate(), border: new(44, 30, 44, 30));
        Add("liftboy", new(340, 560), pen => new LiftFittings(pen).Boy());
    }
}
