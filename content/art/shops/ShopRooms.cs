/*
 * Lists the pictures of two shops by name, each with its size and the code that draws it. The
 * constructor does all the listing; the drawing itself runs later, through the delegates it hands
 * over. Whatever blinks goes through AddBlinking, which uses one drawing for the open eyes and for
 * the frames, so the two can't drift apart.
 */
namespace KestroGames.Content;

/// <summary>The weapon shop and the magic shop, their keepers and whatever else blinks there.</summary>
[Draws("shop")]
sealed class ShopRooms : ListedPainter
{
    public const int BlinkFrames = 3;

    const double BrannockScale = 1.4;

    static readonly SKColor Lime = Hex(0x7ED04A), Candy = Hex(0xF080C0), Ice = Hex(0x5AB8F0);

    public ShopRooms()
    {
        Add("weaponbackgrounddaysprite", HalfRoom.Size, WeaponShopRoom.DrawBackground);
        Add("weaponcounter", HalfRoom.Size, WeaponShopRoom.DrawCounter);
        Add("weaponnight", HalfRoom.Size, WeaponShopRoom.DrawNight);
        // DrawSaleLight works in the coordinates of the whole room. The shift moves the room's
        // point (600, 520) to the corner of this small picture, so the picture has to be laid over
        // the room at that same point. The lamplight and the other sale light work likewise.
        Add("salelight", new(500, 220), pen => pen.At(-600, -520, () => WeaponShopRoom.DrawSaleLight(pen)));
        Add("bellpull", new(120, 780), WeaponShopRoom.DrawBellPull);
        Add("magicbackgroundsprite", HalfRoom.Size, MagicShopRoom.DrawBackground);
        Add("magiccounter", HalfRoom.Size, MagicShopRoom.DrawCounter);
        Add("backgroundlampflickersprite", new(600, 400), pen => pen.At(-400, 0, () => MagicShopRoom.DrawLamplight(pen)));
        Add("magicsalelight", new(460, 300), pen => pen.At(-666, -460, () => MagicShopRoom.DrawSaleLight(pen)));
        Add("magicbellpull", new(120, 780), MagicShopRoom.DrawBellPull);
        Add("dome", new(164, 184), MagicShopRoom.DrawDome);
        Add("weaponepicsprite", ShopPennants.Size, ShopPennants.DrawEpic);
        Add("magicepicsprite", ShopPennants.Size, ShopPennants.DrawEpic);
        Add("magichourglasseventsprite", ShopPennants.Size, ShopPennants.DrawHourglass);

        foreach (var (time, isNight) in new[] { ("normal", false), ("night", true) })
        {
            // Each pass of the loop has its own isNight, so the delegates keep the right value
            // although they run after the loop has ended.
            AddBlinking($"brannock{time}sprite", $"brannock{time}blinksprites", Shopkeepers.Size, (pen, lid) => DrawBrannock(pen, isNight, lid));
            AddBlinking($"quibbet{time}sprite", $"quibbet{time}blinksprites", Shopkeepers.Size, (pen, lid) => DrawQuibbet(pen, isNight, lid));
        }
        AddFamily("brannocktalks/#", [3], name => new(Shopkeepers.Size, pen => Shopkeepers.Draw(pen.Canvas, false, TalkOf(name.Number(2, 1)))));
        AddBlinking("mask", "maskblinksprites", new(220, 270), (pen, lid) => pen.Living(110, 140, 1, figure => new ShopCreatures(figure, lid).DrawMask()));
        AddBlinking("bat", "batblinksprites", new(150, 230), (pen, lid) => pen.Living(75, 8, 1, figure => new ShopCreatures(figure, lid).DrawBat()));
        AddSlime("left", Candy, Mood.Happy, bites: false);
        AddSlime("right", Ice, Mood.Scared, bites: false);
        AddSlime("top", Lime, Hungry, bites: true);
    }

    /// <summary>
    /// These are the five pictures listed with HalfRoom.Size; another one of that size has to be
    /// named here too, or it gets no further area.
    /// </summary>
    public override SKRect Further(ArtName name) =>
        name[1] is "weaponbackgrounddaysprite" or "weaponcounter" or "weaponnight" or "magicbackgroundsprite" or "magiccounter" ? HalfRoom.Further : SKRect.Empty;

    /// <summary>How far a blink frame has the eyes shut.</summary>
    public static double LidOf(int frame) => frame switch { 0 => 0, 1 => .55, 2 => 1, _ => .6 };

    /// <summary>
    /// The still picture is drawn with the lid at 0, and each frame with the lid that LidOf gives:
    /// .55, 1 and .6 for 1, 2 and 3.
    /// </summary>
    void AddBlinking(string awake, string frames, SKSizeI size, Action<Pen, double> draw)
    {
        Add(awake, size, pen => draw(pen, 0));
        AddFrames(frames, BlinkFrames, size, (pen, frame) => draw(pen, LidOf(frame)));
    }

    void AddSlime(string place, SKColor colour, Mood mood, bool bites) => AddBlinking($"slime/{place}", $"slimeblink{place}sprites", new(200, 190),
        (pen, lid) => pen.Living(100, 180, 1, figure => new ShopCreatures(figure, lid).DrawSlime(colour, mood, bites)));

    static Mood Hungry => Mood.Angry with { LookX = .6, LookY = -.3 };

    static Mood TalkOf(int number) => number switch { 1 => Mood.Smug with { Lid = .1 }, 2 => Mood.Sly, _ => Mood.Happy };

    /// <summary>
    /// The figure stands at the middle of the lower edge. Times 1.4, the rectangle's 305 and 640
    /// come to 427 and 896, just inside the 430 and 900 there are.
    /// </summary>
    static void DrawBrannock(Pen pen, bool isNight, double lid) =>
        pen.Living(430, 900, BrannockScale, figure => new BrannockAtTea(figure, isNight) { Lid = lid }.Draw(), new SKRect(-305, -640, 305, 4));

    static void DrawQuibbet(Pen pen, bool isNight, double lid) =>
        pen.Living(430, 890, 1, figure => new QuibbetOnTiptoe(figure, isNight) { Lid = lid }.Draw(), new SKRect(-320, -840, 280, 10));
}
