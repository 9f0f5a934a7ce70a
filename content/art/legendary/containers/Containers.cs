/*
 * Registers the pictures of the containers and the frames of the dust, and draws them when a pen
 * is supplied. The constructor walks through Numbers and adds the states of each container, with
 * one pivot shared by them. Draw then turns the number into a kind, lets ContainerThings or
 * FormerGuests fill a Figure, and puts that figure on the pen over its shadow. A new number
 * therefore needs both an entry in Numbers and a fitting branch in Draw.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What stands about in the legendary dungeon, by the container's number: "container/2/closed", "container/2/open" and "container/2/emptied"; and the dust of an empty one.</summary>
[Draws("container")]
sealed class Containers : ListedPainter
{
    public const int Mimic = 500, DustFrames = 10;

    public static readonly int[] Numbers = [0, 1, 2, 100, 101, 102, 200, 201, 202, Knight, Tourist, BlessedBarrel, Mimic, 600, CursedChest, 602, 603];

    const int Knight = 300, Tourist = 301, BlessedBarrel = 400, CursedChest = 601;
    const int Width = 1020, Height = 860, Foot = 770, DustSide = 450;
    const float Enlarged = 1.35f;

    /// <summary>Where a container stands, seen from the middle of the corridor.</summary>
    static readonly SKPoint Place = new(-170, 420);

    public Containers()
    {
        // The picture's middle and foot line are shifted by Place, which gives about (.667, .593):
        // .5 + 170 / 1020 and (90 + 420) / 860.
        var middleOfRoom = new SKPoint(.5f - Place.X / Width, (Height - Foot + Place.Y) / Height);
        foreach (int number in Numbers)
        {
            Add($"{number}/closed", new(Width, Height), pen => Draw(pen, number, isOpen: false), pivot: middleOfRoom);
            // The mimic gets no open or emptied picture.
            if (number == Mimic) continue;
            Add($"{number}/open", new(Width, Height), pen => Draw(pen, number, isOpen: true), pivot: middleOfRoom);
            Add($"{number}/emptied", new(Width, Height), pen => Draw(pen, number, isOpen: true, isEmpty: true), pivot: middleOfRoom);
        }
        AddFrames("dust", DustFrames, new(DustSide, DustSide), DrawDust);
    }

    static void Draw(Pen pen, int number, bool isOpen, bool isEmpty = false)
    {
        // The dice are named by the number alone, so the states of one container start from the
        // same dice.
        var figure = new Figure(new Dice($"container {number}")) { InkWidth = 6 };
        var things = new ContainerThings(figure);
        // The guests must be tested first, because 300 and 301 also lie in the barrels' range of
        // 200 to 499. What is left, 0 to 2 and 500 upwards, is a chest. The cursed chest is opened
        // as empty even in its open state.
        if (number == Knight) new FormerGuests(figure).RestingKnight(isOpen);
        else if (number == Tourist) new FormerGuests(figure).RestingTourist(isOpen);
        else if (number is >= 100 and < 200) things.Box(number - 100, isOpen, isEmpty);
        else if (number is >= 200 and < Mimic) things.Barrel(number == BlessedBarrel ? 3 : number - 200, isOpen, isEmpty);
        else if (isOpen) things.Chest(number).Open(isEmpty || number == CursedChest);
        else things.Chest(number).Closed();
        pen.GroundShadow(Width / 2.0 + 20, Foot - 6, 390, 66, .8);
        pen.Figure(figure, Width / 2.0, Foot, Enlarged);
    }

    /// <summary>Puffs fly apart and fade; a moth is all that was inside.</summary>
    static void DrawDust(Pen pen, int frame)
    {
        const int Puffs = 9;
        // Dividing by 11 keeps time below 1: the last frame, 9, has .82 and still keeps about a
        // third of the dust's strength.
        double time = frame / (DustFrames + 1.0);
        double spread = Math.Sqrt(time);
        var dust = Hex(0xDCCFB8).Fade(1 - time * time);
        for (int i = 0; i < Puffs; i++)
        {
            // Nine puffs, 27 degrees apart, fan out from -198 to 18 degrees around straight up at
            // -90.
            double angle = -90 + (i - Puffs / 2) * 27;
            double reach = (i % 2 == 0 ? 130 : 80) * spread;
            double radius = 24 + 40 * spread;
            var puff = Puff(DustSide / 2.0 + Figure.Cos(angle) * reach, DustSide * .56 + Figure.Sin(angle) * reach, radius, radius * .85, i);
            pen.Fill(puff.Moved(3, 6), dust.Darker(.3));
            pen.Fill(puff, dust);
        }
        pen.At(DustSide / 2.0 + Figure.Sin(frame * 50) * 30, DustSide * (.52 - time * .46), () =>
        {
            foreach (int side in Sides) pen.Cel(Oval(side * 13, -4, frame % 2 == 0 ? 15 : 8, 13), Parchment, 2.5);
            pen.Cel(Oval(0, 0, 5, 13), Wood, 2);
        });
    }
}
