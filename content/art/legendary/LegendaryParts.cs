/*
 * Registers the pictures for the dungeon's own screens, grouped by where they are used: panel,
 * signs, map, choice of mode, between runs and treasury. The constructor runs the groups, and each
 * entry binds a name and a size to a drawing action. Fitting goes through Piece, and Piece and
 * Board through Centred, which moves the origin to the middle; a few entries call Add directly
 * because their drawing counts from the corner.
 */
namespace KestroGames.Content;

/// <summary>Frames, cards, signs and backdrops of the legendary dungeon's own screens: "legendary/frame". All are drawn around their middle.</summary>
[Draws("legendary")]
sealed class LegendaryParts : ListedPainter
{
    /// <summary>
    /// With 70 taken off at both ends of 200, a strip of 60 is left in the middle of a board.
    /// </summary>
    const int Side = 200, BoardCorner = 70;

    /// <summary>
    /// Card takes its size from Cage, so the layers of a cage share one size and fit over each
    /// other.
    /// </summary>
    static readonly SKSizeI Square = new(Side, Side), Display = new(380, 380), Card = new(Cage.Width, Cage.Height);
    static readonly SKSizeI Host = new(520, 900), Bottle = new(480, 800), LastChest = new(640, 640);

    public LegendaryParts()
    {
        AddPanel();
        AddSigns();
        AddMap();
        AddModeChoice();
        AddBetweenRuns();
        AddTreasury();
    }

    void AddPanel()
    {
        Fitting("gemoffatedisplay", Display, fit => fit.GemDisplay(isUltimate: false, isPortrait: false));
        Fitting("gemoffatedisplayultimate", Display, fit => fit.GemDisplay(isUltimate: true, isPortrait: false));
        Fitting("gemoffatedisplayportrait", Display, fit => fit.GemDisplay(isUltimate: false, isPortrait: true));
        Fitting("gemoffatedisplayportraitultimate", Display, fit => fit.GemDisplay(isUltimate: true, isPortrait: true));
        Fitting("gemoffatedisplaysocketsonly", Display, fit => fit.Sockets(isPortrait: false));
        Fitting("narrator", Square, fit => fit.NarratorMedal());
        Fitting("fire", new(520, 520), fit => fit.Fire());
        Fitting("key", new(160, 160), fit => fit.Key());
        Fitting("arrow", Square, fit => fit.Choice(Things.Arrow, mirrored: true));
        // Each turn of the loop has its own name and thing, so every action keeps the sign it was
        // registered with.
        foreach (var (name, thing) in new (string, Action<Pen>)[] { ("fight", Things.Swords), ("coin", Things.Coin), ("mapinteract", Things.Map) })
            Fitting(name, Square, fit => fit.Choice(thing, mirrored: false));
        Fitting("flee", Square, fit => fit.Flight());
        Fitting("interact", Square, fit => fit.Grasp());
        Fitting("gemoffatedottedline", new(32, 8), fit => fit.Dash());
        // Added without Centred, because DrawRays is given 200, half the side, and works from the
        // corner, as for the rays in EffectPictures. A new size must change both numbers.
        Add("gemoffateselectionglow", new(400, 400), pen => Festivity.DrawRays(pen, 200, Warm, .9));
        // The white ring begins 176 from the middle, 24 inside the edge, and runs on 100 beyond
        // it. That keeps the blur of its outer rim out of the picture, so the border stays white
        // up to the edge.
        Piece("border", new(400, 400), DrawVignette);
        Piece("star", new(128, 128), pen => pen.Spark(0, 0, 58, SKColors.White));
        Add("rewardbackground", Square, Stagecraft.Centred(pen => new PanelFittings(pen).Showcase(Side / 2.0)), AllRound(BoardCorner));
        Add("hintbox", Square, Stagecraft.Centred(pen => new Keepsakes(pen).Slip(Side / 2.0)), AllRound(BoardCorner));
        Piece("water", new(ThemeRoom.Width, ThemeRoom.Height), pen => new Hazards(pen).Water());
        Piece("tumbleweed", new(260, 260), pen => new Keepsakes(pen).Tumbleweed());
        foreach (string name in (string[])["confetti1", "confetti2"]) Fitting(name, Square, fit => fit.Confetti());
        foreach (string name in (string[])["board", "standardmodebg", "inactivemodetab", "gemoffateplate", "gemoffateselectionbackground"])
            Board(name, isUltimate: false);
        foreach (string name in (string[])["ultimatemodebg", "inactiveultimatemodetab"]) Board(name, isUltimate: true);
        // The same round glow twice, nearly solid at .9 and faint at .25.
        foreach (var (name, strength) in new[] { ("shade", .9), ("glowfront", .25) })
            Piece(name, Square, pen => pen.Glow(0, 0, Side / 2.0, SKColors.White.Fade(strength)));
    }

    void AddSigns()
    {
        (string Name, Action<Pen> Thing)[] signs =
        [
            ("heart", Things.Heart), ("map", Things.Map), ("epic", Things.Amulet), ("room", Things.Gate), ("guestbook", Things.Book), ("chest", Things.Chest), ("crown", Things.Crown),
            ("tutorialarrow", Things.ArrowDown), ("gemoffateselectionmarker", Things.ArrowDown), ("film", Things.Camera),
            ("skull", Things.Skull), ("victoryskull", Things.Laurel), ("shopicon", Things.Stall),
        ];
        // A sign of 180 on a side of 200 leaves 10 free all around.
        foreach (var (name, thing) in signs) Piece(name, Square, pen => pen.Icon(thing, 0, 0, 180));
        // Borrows finished tokens by number: mishap 4 is the empty purse, 2 the poison and 1 the
        // broken armour, so renumbering BlessingSigns changes these too. The target square starts
        // at (0, 0), which is why Add is used and not Piece.
        foreach (var (floor, mishap) in new[] { ("second", 4), ("third", 2), ("fourth", 1) })
            Add($"{floor}floordebuff", Square, pen => PaintOther(pen.Canvas, $"mishap/{mishap}", SKRect.Create(Square)));
    }

    void AddMap()
    {
        Piece("shaft", new(Shaft.Width, Shaft.Height), pen => new Shaft(pen).Paint());
        // Larger than the card by 100 at the left and right and by 80 above and below, which gives
        // the halo room to show around it.
        Piece("glowback", new(Cage.Width + 200, Cage.Height + 160), pen => new Cage(pen).Halo());
        Piece("back", Card, pen => new Cage(pen).Back());
        Piece("lockedbackground", Card, pen => new Cage(pen).Inside(Hex(0xFFB050)));
        Piece("victorybackground", Card, pen => new Cage(pen).Inside(Hex(0x88A8C8)));
        Piece("closeddoor", Card, pen => new Cage(pen).Bars());
        Piece("opendoor", Card, pen => new Cage(pen).BrokenChain());
        Piece("frame", Card, pen => new Cage(pen).Frame());
        Piece("chain", new(200, 90), pen => new Cage(pen).Link());
        Piece("gemoffateplatechain", new(60, 200), pen => new Cage(pen).Hanger());
        Fitting("iconsback", new(110, 110), fit => fit.Socket(0, 0, 50));
    }

    void AddModeChoice()
    {
        Piece("portal", new(Entrances.Width, Entrances.Height), pen => new Entrances(pen).Paint());
        Fitting("banner", new(680, 289), fit => fit.Bedsheet());
        // The decoration has the same size as its banner, 289 high here and 295 for the ultimate
        // one. Change them in pairs, or the two layers no longer line up.
        Fitting("bannerdecoration", new(680, 289), fit => fit.Nails());
        Fitting("bannerultimate", new(680, 295), fit => fit.Marquee());
        Fitting("bannerdecorationultimate", new(680, 295), fit => fit.MarqueeLamps());
    }

    void AddBetweenRuns()
    {
        // Counted from the middle of a picture 900 high, y = 420 puts the figure's origin 30 above
        // the lower edge.
        Piece("guide", Host, pen => pen.Figure(Hosts.Narrator(), 60, 420, .86));
        Piece("bottle", Bottle, pen => new Keepsakes(pen).Bottle());
        Piece("bottleback", Bottle, pen => new Keepsakes(pen).BottleBack());
        Piece("bottlelife", Bottle, pen => new Keepsakes(pen).BottledLife());
        Piece("drop", new(60, 80), pen => new Keepsakes(pen).Drop());
        Piece("gravestone", new(760, 860), pen => new Keepsakes(pen).Gravestone());
        Piece("openbook", new(1500, 1000), pen => new Keepsakes(pen).GuestBook());
        Piece("cloth", new(1500, 520), pen => new JewellersCloth(pen).Paint());
    }

    void AddTreasury()
    {
        Piece("treasury", Wide, pen => new Vault(pen).Paint());
        Piece("hoard", Wide, pen => new Vault(pen).Foreground());
        // The word after "victory/" is spelled like a theme key in LegendaryRooms.
        Piece("victory/treat", Wide, pen => new Vault(pen).Pumpkins());
        Piece("victory/vevuzu", Wide, pen => new Vault(pen).Baubles());
        Piece("victory/wizard", Wide, pen => new Vault(pen).Eggs());
        Piece("victory/birthday", Wide, pen => new Vault(pen).Pennants());
        Piece("sweeper", Host, pen => pen.Figure(Hosts.Sweeping(), 30, 420, 1));
        Piece("chestclosed", LastChest, pen => DrawLastChest(pen, chest => chest.Closed()));
        Piece("chestopened", LastChest, pen => DrawLastChest(pen, chest => chest.Open()));
    }

    /// <summary>White at the edges, to be tinted.</summary>
    static void DrawVignette(Pen pen) => pen.Blur(Forms.RoundBox(-300, -300, 600, 600, 0) - Forms.RoundBox(-176, -176, 352, 352, 90), SKColors.White, 18);

    /// <summary>
    /// Closed and open share the seed "last chest" as well as place and scale, so one picture can
    /// take the place of the other without a jump. Only the action passed in differs.
    /// </summary>
    static void DrawLastChest(Pen pen, Action<Chests> draw)
    {
        const int Grandest = 603;
        var figure = new Figure(new Dice("last chest")) { InkWidth = 6 };
        draw(new ContainerThings(figure).Chest(Grandest));
        pen.Figure(figure, 0, 290, 1.3);
    }

    void Piece(string name, SKSizeI size, Action<Pen> draw) => Add(name, size, Stagecraft.Centred(draw));

    /// <summary>
    /// Makes a new PanelFittings for the pen of each drawing, so no state is carried from one
    /// picture to the next.
    /// </summary>
    void Fitting(string name, SKSizeI size, Action<PanelFittings> draw) => Piece(name, size, pen => draw(new(pen)));

    /// <summary>
    /// Draws the board over the full side and registers it with a margin of BoardCorner, which the
    /// plain Fitting entries do not have.
    /// </summary>
    void Board(string name, bool isUltimate) => Add(name, Square, Stagecraft.Centred(pen => new PanelFittings(pen).Board(Side, Side, isUltimate)), AllRound(BoardCorner));
}
