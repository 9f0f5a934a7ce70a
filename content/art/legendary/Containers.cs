/*
 * Paints a container, closed or open, by sorting its number into a family: 100 to 199 are boxes,
 * 200 to 499 barrels, and the rest chests.
 */
namespace KestroGames.Content;

/// <summary>What stands about in the legendary dungeon, by the container's number: "container/2/closed" and "container/2/open".</summary>
[Draws("container")]
sealed class Containers : Painter
{
    public static readonly int[] Numbers = [0, 1, 2, 100, 101, 102, 200, 201, 202, 400, 500, 600, 601, 602, 603];

    const int Side = 700, Mimic = 500, BitingChest = 99;

    public override IEnumerable<string> Examples => Numbers.SelectMany(number => (string[])[$"container/{number}/closed", $"container/{number}/open"]);

    public override SKSizeI Size(ArtName name) => new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        int number = name.Number(1);
        bool isOpen = name[2] == "open";
        // Number 500 looks like a chest while closed, but open it is a creature from the Bestiary.
        if (number == Mimic && isOpen)
        {
            Bestiary.Create(BitingChest).DrawIn(canvas, new SKRect(40, 60, Side - 40, Side - 50));
            return;
        }
        // The seed leaves out closed or open, so both states start from the same random sequence.
        var figure = new Figure(new Dice($"container {number}")) { InkWidth = 7 };
        var things = new ContainerThings(figure);
        // The offset gives the kind within a family: 102 is box 2, 201 is barrel 1, and 400 is
        // barrel 3.
        if (number is >= 100 and < 200) things.Box(number - 100, isOpen);
        else if (number is >= 200 and < 500) things.Barrel(number == 400 ? 3 : number - 200, isOpen);
        else if (isOpen) things.Chest(number).Open(isEmpty: number == 601);
        else things.Chest(number).Closed();
        figure.DrawIn(canvas, new SKRect(50, 60, Side - 50, Side - 50));
    }
}
