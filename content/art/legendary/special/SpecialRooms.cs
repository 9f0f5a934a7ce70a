/*
 * Lists the pictures of the special rooms by name, each with its size, its overflow and a delegate
 * that paints it. The constructor runs five Add methods, which pass their entries to Layer,
 * directly or through Stand, or straight to the inherited Add and AddFrames. Rectangles are in
 * room units with 0, 0 in the middle and y growing downwards; Frame converts to them from shares
 * of the room. A frame is the area the game stretches the picture over, while the painted area is
 * what the drawing needs, and Layer reconciles the two.
 */
namespace KestroGames.Content;

/// <summary>
/// What stands in the special rooms of the legendary dungeon: "specialroom/7/overlay" as it is found, "specialroom/7/overlay2" after use. Some come in
/// variants: "specialroom/12/2/overlay". The game stretches each over a frame in the room, so all are drawn in the room's measures, around its middle.
/// </summary>
[Draws("specialroom")]
sealed class SpecialRooms : ListedPainter
{
    /// <summary>
    /// Wheel and Prey in Snares pick from arrays of three by variant - 1, so a higher number here
    /// needs longer arrays there.
    /// </summary>
    const int Variants = 3;

    static readonly SKRectI WholeRoom = Frame(0, 0, 1, 1);

    /// <summary>The parts of the room that are painted: above the rug of a side room, and before the steps of a hall.</summary>
    static readonly SKRectI OnRug = new(-800, -580, 170, 540), InHall = new(-680, -580, 680, 580);

    /// <summary>
    /// The ground points on which drawings stand: their own origin is moved here, so a height of
    /// -500 in a drawing on the rug ends up at y -80 in the room.
    /// </summary>
    static readonly Knot Rug = (-320, 420), HallFloor = (0, 440);

    public SpecialRooms()
    {
        AddOffers();
        AddFolk();
        AddDeposits();
        AddHazards();
        AddGames();
    }

    void AddOffers()
    {
        // A foreach variable is new in each round, so every delegate keeps its own variant. With a
        // counter shared by a for loop, delegates run later would see its last value.
        foreach (int variant in (int[])[1, 2])
        {
            Stand($"1/{variant}/overlay", WholeRoom, pen => new Waterworks(pen).Fountain(isWine: variant == 2));
            Stand($"12/{variant}/overlay", WholeRoom, pen => new Cabinets(pen).Coffin(isLocked: variant == 2));
            Stand($"12/{variant}/overlay2", WholeRoom, pen => new Cabinets(pen).OpenCoffin());
        }
        foreach (var (layer, isUsed) in new[] { ("overlay", false), ("overlay2", true) })
        {
            Stand($"7/{layer}", WholeRoom, pen => new Waterworks(pen).Well(isUsed));
            Stand($"11/{layer}", WholeRoom, pen => new Cabinets(pen).ChangingRoom(isUsed));
            Stand($"26/{layer}", WholeRoom, pen => new Cabinets(pen).Auction(isUsed));
        }
        // The pipe begins 1700 above its origin, at y -1280 in the room, so the painted area is
        // carried past the room's top edge by the bleed.
        Layer("9/overlay", Frame(.1363, 0, .8177, 1), OnRug with { Top = WholeRoom.Top - ThemeRoom.Bleed }, Rug, pen => new Waterworks(pen).Sewer());
        // The bow climbs to about y -773 in the room (420 - 290 - 880 - 23) and leans far to the
        // left, which the usual area of the rug would cut off.
        Layer("24/overlay", Frame(.24, .2357, .4977, .7217), OnRug with { Left = -1200, Top = -800 }, Rug, pen => new Waterworks(pen).Rainbow());
        Add("18/overlay", new(500, 500), pen => pen.Thing(Things.Unknown, 250, 250, 380));
    }

    void AddFolk()
    {
        Stand("5/overlay", Frame(.2782, .2215, .471, .6302), pen => new Stalls(pen).Narrator());
        Stand("15/overlay", Frame(.2943, .22, .5673, .5794), pen => new Stalls(pen).GiftShop());
        Stand("23/overlay", Frame(.2883, .2575, .522, .561), pen => new Stalls(pen).MishapShop());
        Stand("8/overlay", Frame(.3055, .2863, .5, .693), pen => new Stalls(pen).Gambler(isShowing: false));
        Stand("8/overlay2", Frame(.2908, .2863, .534, .716), pen => new Stalls(pen).Gambler(isShowing: true));
        AddFrames("8/additionaloverlays", Variants, new(290, 320), (pen, sign) => pen.Figure(Stalls.Hand(sign), 145, 170, .98));
    }

    void AddDeposits()
    {
        // The flag runs opposite to the one in AddOffers: here the first layer is the full deposit
        // and the second the emptied one.
        foreach (var (layer, isFull) in new[] { ("overlay", true), ("overlay2", false) })
        {
            Layer($"3/{layer}", WholeRoom, InHall, HallFloor, pen => new Deposits(pen).Rockfall(isFull));
            Layer($"14/{layer}", WholeRoom, InHall with { Top = -760 }, HallFloor, pen => new Deposits(pen).Tree(isFull));
            Layer($"21/{layer}", Frame(0, .102, 1, .9733), InHall, HallFloor, pen => new Deposits(pen).Souls(isFull));
            Layer($"22/{layer}", WholeRoom, InHall, HallFloor, pen => new Deposits(pen).Splinters(isFull));
        }
    }

    void AddHazards()
    {
        // The floor starts a little above the middle of the room and runs past its bottom edge by
        // the bleed. The hazards below adapt it, and those given a default origin draw around the
        // middle of the room.
        var floor = WholeRoom with { Top = -100, Bottom = WholeRoom.Bottom + ThemeRoom.Bleed };
        Layer("2/room", WholeRoom, floor with { Top = WholeRoom.Top - ThemeRoom.Bleed }, default, pen => new Hazards(pen).Hole());
        Layer("4/overlay", WholeRoom, floor with { Bottom = floor.Bottom + Hazards.Deep }, default, pen => new Hazards(pen).Lava());
        Layer("4/overlay2", WholeRoom, floor with { Left = -800, Right = 800 }, default, pen => new Hazards(pen).SteppingStones());
        Layer("19/overlay", WholeRoom, new(-1000, -100, 760, 620), default, pen => new Hazards(pen).BuildingSite());
        Layer("25/overlay", Frame(.2877, .1814, .6063, .3797), new(-700, 240, 380, 640), (-170, 400), pen => new Hazards(pen).Wallow());
    }

    void AddGames()
    {
        var stand = Frame(.3327, .271, .4377, .593);
        var stopper = Frame(.3223, .6126, .4477, .71);
        var web = Frame(.1902, .16, .5, .8213);
        foreach (int variant in Enumerable.Range(1, Variants))
        {
            // The stand is centred on its frame from side to side but keeps the ground line of the
            // rug, so moving the frame sideways takes the stand along.
            Layer($"16/{variant}/overlay", stand, new(-700, -100, 10, 580), (stand.MidX, Rug.Y), pen => new Snares(pen).WheelStand());
            Layer($"16/{variant}/overlay2", stopper, stopper, (stopper.MidX, stopper.Top), pen => new Snares(pen).WheelStopper());
            // The wheel's radius of 300 leaves a margin of 10 in this picture. Each token is
            // painted in a square of 132 around the spot where Wheel calls for it.
            Add($"16/{variant}/overlay3", new(620, 620), Stagecraft.Centred(pen => new Snares(pen).Wheel(variant, token => PaintOther(pen.Canvas, token, new(-66, -66, 66, 66)))));
            // The glow behind the prey has a radius of 126, while half the picture is 75 by 68.
            // The overflow of 60 widens that to 135 by 128, enough for the glow.
            Add($"17/additionaloverlays/{variant}", new(150, 136), Stagecraft.Centred(pen => new Snares(pen).Prey(variant)), overflow: AllRound(60));
        }
        Layer("17/overlay", web, web, (-374, -20), pen => new Snares(pen).Web());
        // With the overflow the picture reaches 772.5 above its middle (352.5 + 420). The thread
        // starts at 780, so it runs off the edge and shows no loose end.
        Add("17/overlay2", new(838, 705), Stagecraft.Centred(pen => new Snares(pen).Spider()), overflow: new(0, 420, 0, 0));
    }

    /// <summary>The corners as shares of the room, from its lower left.</summary>
    static SKRectI Frame(double left, double bottom, double right, double top) => new(
        (int)((left - .5) * ThemeRoom.Width), (int)((.5 - top) * ThemeRoom.Height), (int)((right - .5) * ThemeRoom.Width), (int)((.5 - bottom) * ThemeRoom.Height));

    /// <summary>
    /// Layer turns the gap between frame and painted area into overflow: a frame starting at -300
    /// with paint from -800 gets 500 on the left, and one starting at -1000 gets -200.
    /// </summary>
    void Stand(string name, SKRectI frame, Action<Pen> draw) => Layer(name, frame, OnRug, Rug, draw);

    /// <summary>The overflow is the difference of the two areas. Below 0 it spares the pixels of a frame that is mostly empty.</summary>
    void Layer(string name, SKRectI frame, SKRectI painted, Knot origin, Action<Pen> draw) =>
        Add(name, frame.Size, pen => pen.At(origin.X - frame.Left, origin.Y - frame.Top, () => draw(pen)),
            overflow: new(frame.Left - painted.Left, frame.Top - painted.Top, painted.Right - frame.Right, painted.Bottom - frame.Bottom));
}
