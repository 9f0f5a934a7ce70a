namespace KestroGames.Content;

/// <summary>Frames, cards, signs and backdrops of the legendary dungeon's own screens: "legendary/frame". All are drawn around their middle.</summary>
[Draws("legendary")]
sealed class LegendaryParts : ListedPainter
{
    const int Side = 200, BoardCorner = 70;

    static readonly SKSizeI Square = new(Side, Side), Display = new(380, 380), Card = new(Cage.Width, Cage.Height);

    public LegendaryParts()
    {
        AddPanel();
        AddSigns();
        AddMap();
        AddModeChoice();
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
        foreach (var (name, thing) in new (string, Action<Pen>)[] { ("fight", Things.Swords), ("flee", Things.Boots), ("interact", Things.Palm), ("coin", Things.Coin), ("mapinteract", Things.Map) })
            Fitting(name, Square, fit => fit.Choice(thing, mirrored: false));
        foreach (string name in (string[])["confetti1", "confetti2"]) Fitting(name, Square, fit => fit.Confetti());
        foreach (string name in (string[])["board", "standardmodebg", "inactivemodetab", "areainfo", "barframe", "cornerpiece", "gemoffateplate",
            "gemoffateselectionbackground", "rewardbackground", "gemoffatedottedline"])
            Board(name, isUltimate: false);
        foreach (string name in (string[])["ultimatemodebg", "inactiveultimatemodetab"]) Board(name, isUltimate: true);
        foreach (var (name, strength) in new[] { ("shade", .9), ("glowfront", .25), ("gemoffateselectionglow", .9) })
            Piece(name, Square, pen => pen.Glow(0, 0, Side / 2.0, SKColors.White.Fade(strength)));
    }

    void AddSigns()
    {
        (string Name, Action<Pen> Thing)[] signs =
        [
            ("heart", Things.Heart), ("map", Things.Map), ("epic", Things.Amulet), ("room", Things.Gate), ("guestbook", Things.Book), ("chest", Things.Chest), ("crown", Things.Crown),
            ("tutorialarrow", Things.ArrowDown), ("gemoffateselectionmarker", Things.ArrowDown), ("skull", Things.Skull), ("victoryskull", Things.Laurel), ("shopicon", Things.Stall),
            ("secondfloordebuff", Things.Drop), ("thirdfloordebuff", Things.Bolt), ("fourthfloordebuff", Things.HornedSkull),
        ];
        foreach (var (name, thing) in signs) Piece(name, Square, pen => pen.Icon(thing, 0, 0, 180));
    }

    void AddMap()
    {
        Piece("shaft", new(Shaft.Width, Shaft.Height), pen => new Shaft(pen).Paint());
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
        Fitting("bannerdecoration", new(680, 289), fit => fit.Nails());
        Fitting("bannerultimate", new(680, 295), fit => fit.Marquee());
        Fitting("bannerdecorationultimate", new(680, 295), fit => fit.MarqueeLamps());
    }

    void Piece(string name, SKSizeI size, Action<Pen> draw) => Add(name, size, Stagecraft.Centred(draw));

    void Fitting(string name, SKSizeI size, Action<PanelFittings> draw) => Piece(name, size, pen => draw(new(pen)));

    void Board(string name, bool isUltimate) => Add(name, Square, Stagecraft.Centred(pen => new PanelFittings(pen).Board(Side, Side, isUltimate)), AllRound(BoardCorner));
}
