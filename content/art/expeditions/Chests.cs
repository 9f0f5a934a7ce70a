/*
 * Builds a chest out of parts in a figure, with Closed and Open as the two ways in. Both use Box
 * for the body, but at different moments: Closed starts with it and sets the lid on top, while
 * Open first paints the raised lid and the contents, so that the box hides their lower edges.
 * Colours, fittings and Sign are set when the object is created and only read afterwards.
 */
namespace KestroGames.Content;

/// <summary>A chest on y = 0, closed or open, in any wood and metal.</summary>
sealed class Chests(Figure figure) : Sketch(figure)
{
    public SKColor Wood { get; init; } = Hex(0xA8683A);
    public Material Fittings { get; init; } = Material.Metal(Gold);

    /// <summary>What shines out of it.</summary>
    public SKColor Light { get; init; } = Hex(0xFFE070);

    /// <summary>Lies on the lid, or on the lock of an open chest.</summary>
    public Action? Sign { get; init; }

    public void Closed()
    {
        Box();
        Part(Smooth(Sharp(-214, -160), (-206, -250), (-120, -312), (120, -312), (206, -250), Sharp(214, -160)), Wood.Lighter(.08), () =>
        {
            // The lines run the full 214 to either side, though the lid narrows towards its top,
            // so they count on being cut to its outline.
            for (int plank = 1; plank < 4; plank++) Line(Wood.Darker(.35), 6, (-214, -166 - plank * 36), (214, -166 - plank * 36));
        });
        foreach (int side in FarAndNear)
            Part(Smooth(Sharp(side * 120, 0), Sharp(side * 122, -170), (side * 112, -306), (side * 150, -300), Sharp(side * 168, -170), Sharp(side * 162, 0)), Fittings);
        // Spans -180 to -144 and so hides the seam between lid and box at -160.
        Part(Slab(6, (-216, -180), (216, -180), (214, -144), (-214, -144)), Fittings);
        Lock();
    }

    public void Open(bool isEmpty = false)
    {
        Under(() => Glow(0, -220, 300, Light));
        OpenLid();
        // An empty chest shows a dark opening with the glow in it. It reaches down to -126, and
        // Box, coming next, covers what lies below -160.
        if (isEmpty) Part(Oval(0, -166, 186, 40), Wood.Darker(.6), () => Glow(0, -166, 170, Light), cast: 0);
        else Treasure();
        Box();
        foreach (int side in FarAndNear) Part(Slab(6, (side * 122, -164), (side * 168, -164), (side * 162, 0), (side * 118, 0)), Fittings);
        Part(Slab(6, (-208, -172), (208, -172), (206, -138), (-206, -138)), Fittings);
        // Without a Sign nothing is drawn here, as only Closed calls Lock.
        if (Sign is { } sign) At(0, -74, 0, .7, .7, sign);
    }

    /// <summary>Seen from within, lit by what lies below.</summary>
    void OpenLid()
    {
        var lid = Smooth(Sharp(-200, -160), (-214, -320), (-130, -400), (130, -400), (214, -320), Sharp(200, -160));
        Part(lid, Fittings);
        // The same outline at .88 leaves the metal showing as a rim. Scaling works from the
        // origin, so the lid's top goes to -400 * .88 - 26 = -378, 22 below the metal's.
        Part(lid.Moved(0, -26, 0, .88), Wood.Darker(.35), () =>
        {
            for (int plank = 0; plank < 4; plank++) Line(Wood.Darker(.6), 5, (-200, -340 + plank * 42), (0, -348 + plank * 42), (200, -340 + plank * 42));
            Glow(0, -190, 200, Light.Fade(.8));
        }, cast: 0);
    }

    void Box() => Part(Slab(14, (-200, -160), (200, -160), (190, 0), (-190, 0)), Wood, () =>
    {
        // Starts at 1 because plank 0 would fall on the box's upper edge; the joints are at -118,
        // -76 and -34.
        for (int plank = 1; plank < 4; plank++) Line(Wood.Darker(.4), 6, (-200, -160 + plank * 42), (200, -160 + plank * 42));
    });

    void Lock()
    {
        // A sign takes the place of the lock plate and keyhole altogether.
        if (Sign is { } sign)
        {
            At(0, -150, sign);
            return;
        }
        Part(Slab(12, (-42, -200), (42, -200), (36, -96), (-36, -96)), Fittings, () =>
        {
            Fill(Oval(0, -152, 13), Tone.Ink);
            Fill(Polygon((-7, -150), (7, -150), (11, -116), (-11, -116)), Tone.Ink);
        });
    }

    void Treasure()
    {
        var gold = Gold;
        // The gold's base at -150 lies below the box's edge at -160, so no gap shows once Box is
        // painted.
        Part(Smooth((-186, -150), (-120, -210), (-40, -236), (60, -228), (140, -200), (188, -150)), Metal(gold), () =>
        {
            for (int coin = 0; coin < 18; coin++) Stroke(Oval(Dice.Swing(160), Dice.Between(-220, -150), 21, 13), 5, Hex(0x9A6A14));
        });
        Part(Polygon((-70, -250), (-44, -284), (-14, -270), (-20, -232), (-58, -226)), Crystal(0xE0405A), ink: 5);
        Part(Polygon((60, -240), (86, -270), (112, -250), (96, -216), (70, -214)), Crystal(0x40B0E8), ink: 5);
    }
}
