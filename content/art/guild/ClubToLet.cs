using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The club house while nobody lives in it: furniture under dust sheets, and the light of one open shutter.</summary>
sealed class ClubToLet(Pen pen) : SetPiece(pen)
{
    static readonly SKColor Sheeting = Hex(0xE9E2D6), Fold = Hex(0x6A6488), Rope = Hex(0xC8A468), Patch = Hex(0x8AA8C8), Night = Hex(0x1C1C50);

    /// <summary>The big chair, whose feet and one arm look out. A mouse is trying it for size.</summary>
    public void Chair() => At(190, 530, () =>
    {
        Pen.GroundShadow(8, 0, 176, 26, .7);
        BothSides(() =>
        {
            Block(92, -110, 34, 106, DarkOak);
            Disc(110, -4, 28, 15, Brass);
        });
        Block(-124, -150, 248, 56, Brass, 14);
        Block(-108, -182, 216, 50, Velvet, 22);
        Block(104, -216, 34, 90, Brass, 12);
        Disc(122, -220, 30, 22, Velvet);
        var back = Smooth(Sharp(0, -500), (64, -462), (100, -452), (128, -466), (144, -430), (124, -340), Sharp(118, -220), Sharp(-118, -220), (-124, -340),
            (-144, -430), (-128, -466), (-100, -452), (-64, -462));
        Drape(back, [(0, -490, -24, -260), (124, -440, 50, -250), (-124, -440, -74, -260)]);
        var seat = Smooth((-146, -250), (-90, -238), (0, -236), Sharp(110, -240), (70, -170), (10, -112), (-40, -56), (-90, -34), (-130, -44),
            Sharp(-178, -20), (-162, -130));
        Drape(seat, [(-130, -230, -144, -50), (-110, -220, -80, -50), (90, -226, -44, -90), (60, -226, -70, -170)]);
        At(50, -340, 8, 1, Mend);
        At(-20, -234, 0, 1.2, Mouse);
    });

    /// <summary>The rack, tied up like a parcel. Lance and broom have come through.</summary>
    public void Rack() => At(210, 570, () =>
    {
        Pen.GroundShadow(8, -4, 196, 26, .7);
        BothSides(() => Block(120, -26, 62, 24, Brass, 10));
        Rod(LightOak, 11, (30, -380), (38, -500));
        Rounded(Steel, Sharp(42, -564), (57, -518), Sharp(38, -488), (22, -520));
        At(-66, -400, -14, 1, () =>
        {
            Angular(Rope, (-18, 10), (18, 10), (38, -90), (-38, -90));
            for (int i = -2; i <= 2; i++) Mark(Rope.Shade(), 3, (i * 6, -10), (i * 14, -84));
        });
        var sheet = Smooth(Sharp(32, -440), (90, -366), (140, -330), (174, -330), (182, -270), Sharp(170, -180), Sharp(198, -40), (130, -48), (70, -18), (0, -36),
            (-70, -14), (-130, -44), Sharp(-196, -30), Sharp(-168, -190), (-182, -270), (-172, -330), (-132, -334), (-74, -400), (-20, -392));
        Drape(sheet, [(32, -430, 70, -200), (26, -420, -20, -200), (-72, -390, -104, -210), (160, -310, 130, -200), (-110, -160, -134, -50), (-20, -150, 0, -44),
            (100, -156, 130, -54)]);
        At(-80, -96, -10, 1, Mend);
        Rod(Rope, 8, (-170, -190), (0, -164), (172, -182));
        At(50, -166, 12, 1, () =>
        {
            Mark(Ink, 3, (0, 0), (0, 34));
            Angular(Brass, (0, 24), (26, 44), (26, 104), (-26, 104), (-26, 44));
            for (int i = 0; i < 3; i++) Mark(DarkOak, 3, (-15, 60 + i * 14), (15, 59 + i * 14));
        });
    });

    /// <summary>The nail and the clean patch that a picture left.</summary>
    public void Gap() => At(130, 180, () =>
    {
        Pen.Fill(Rectangle(-110, -130, 220, 280), Glare.Fade(.16));
        Pen.Stroke(Rectangle(-110, -130, 220, 280), 7, Gloom.Fade(.22));
        Ball(0, -156, 8, Iron, 3);
    });

    /// <summary>Lies over room and furniture: dusk, a sunbeam with dust in it, and the spiders' work.</summary>
    public void Dusk()
    {
        var room = new SKRect(0, 0, ClubRoom.Width, ClubRoom.Height);
        Pen.Box(-ClubRoom.Beside, 0, room.Width + 2 * ClubRoom.Beside, room.Height, Night.Fade(.24));
        DarkCorners(room, .6, ClubRoom.Beside);
        Pen.Shaft(1240, 60, 1.92, 2.2, 1900, Warm, .3, 110);
        Pen.Glow(600, 1420, 460, Lamplight.Fade(.4), .3);
        for (int i = 0; i < 50; i++)
        {
            double down = Dice.At(1, i);
            double radius = 2 + Dice.At(3, i) * 3;
            Pen.Dot(1120 - down * 520 + Dice.SwingAt(2, i) * (60 + down * 150), 280 + down * 1000, radius, radius, Glare.Fade(.55));
        }
        const int Beam = ClubRoom.Spare - 32;
        Pen.Cobweb(70, Beam, 320, 0);
        Pen.Cobweb(room.Right - 70, Beam, 250, 90);
    }

    /// <summary>Cloth, with folds that run from where it is held to where it falls.</summary>
    void Drape(Shape cloth, (int X, int Y, int ToX, int ToY)[] folds)
    {
        Pen.Cel(cloth, Sheeting, 5, 16);
        Pen.Clip(cloth, () =>
        {
            foreach (var (x, y, toX, toY) in folds) Pen.Fill(Brush(20, (x, y), (x * .35 + toX * .65, (y + toY) / 2.0), (toX, toY)), Fold.Fade(.4));
        });
    }

    void Mend()
    {
        Block(-28, -26, 56, 52, Patch, 4, 3);
        Pen.Dashes(Rectangle(-20, -18, 40, 36).Path, Linen, 3, 7, 7);
    }
}
