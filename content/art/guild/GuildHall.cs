/*
 * Registers the pictures of the guild's club house, each under a name with a canvas size and a
 * delegate that draws it. The constructor does all the registering; a delegate then makes a new
 * painter around the pen it is given and calls one of its methods, so pictures share no painter.
 * The names passed to Add leave out the "guildhall" prefix, whereas Further receives a whole name
 * and looks at its second part. Sizes written here as plain numbers must suit the coordinates used
 * in the drawing method.
 */
namespace KestroGames.Content;

/// <summary>The guild's club house and what hangs and stands in it: "guildhall/banner".</summary>
[Draws("guildhall")]
sealed class GuildHall : ListedPainter
{
    /// <summary>
    /// Handed to AddFrames as the number of catapultload pictures, so raising it gives Load a count
    /// that it must be able to draw.
    /// </summary>
    public const int CatapultLoads = 3;

    /// <summary>
    /// The background, the light, the side wall and the overlay share Room, so one coordinate means
    /// the same place in all four.
    /// </summary>
    static readonly SKSizeI Room = new(ClubRoom.Width, ClubRoom.Height), Paper = new(ClubPapers.Side, ClubPapers.Side), Mark = new(68, 68), Sign = new(220, 220);
    static readonly SKSizeI View = new(ClubViews.ViewWidth, ClubViews.ViewHeight), Niche = new(ClubViews.NicheSide, ClubViews.NicheSide);
    static readonly SKSizeI Pot = new(ClubWorkshop.PotSide, ClubWorkshop.PotSide), Staff = new(ClubStaff.Width, ClubStaff.Height);
    static readonly SKSizeI Board = new(ClubBoards.BoardSide, ClubBoards.BoardSide), Cubby = new(ClubBoards.CubbyWidth, ClubBoards.CubbyHeight);

    /// <summary>
    /// The names tested here are exactly those registered with the Room size. They get
    /// ClubRoom.Beside on the left and right and nothing above or below; other names get an empty
    /// rectangle. A new layer of the room must be added to this test too, or it gets no extra
    /// width.
    /// </summary>
    public override SKRect Further(ArtName name) =>
        name[1] is "background" or "wall" or "light" or "overlay" ? new(ClubRoom.Beside, 0, ClubRoom.Beside, 0) : SKRect.Empty;

    public GuildHall()
    {
        Add("background", Room, pen => new ClubRoom(pen).Hall());
        Add("light", Room, pen => new ClubRoom(pen).Evening());
        Add("wall", Room, pen => new ClubRoom(pen).SideWall());
        Add("banner", new(423, 722), pen => new ClubFurniture(pen).Banner());
        Add("members", new(340, 900), pen => new ClubFurniture(pen).BigChair());
        Add("hotd", new(360, 420), pen => new ClubFurniture(pen).HeroFrame());
        Add("fight", new(380, 500), pen => new ClubFurniture(pen).Rack());
        Add("weapons", new(380, 500), pen => new ClubFurniture(pen).CrossedWeapons());
        Add("upgradesback", new(420, 380), pen => new ClubFurniture(pen).Chest());
        Add("upgradesfront", new(420, 380), pen => new ClubFurniture(pen).Spill());

        // A new Chore value gets its picture name without a change here, but Steward must know how
        // to draw it. Lower-casing is invariant so that the names don't depend on the machine's
        // language.
        foreach (var chore in Enum.GetValues<ClubSteward.Chore>()) Add($"steward/{chore}".ToLowerInvariant(), Staff, pen => new ClubStaff(pen).Steward(chore));
        Add("marshal", Staff, pen => new ClubStaff(pen).Marshal());

        Add("board/green", Board, pen => new ClubBoards(pen).Board(Hex(0x2F7466)), AllRound(48));
        Add("board/red", Board, pen => new ClubBoards(pen).Board(Hex(0x8A2A30)), AllRound(48));
        Add("board/wood", Board, pen => new ClubBoards(pen).Board(Joinery.Walnut), AllRound(48));
        Add("cubby", Cubby, pen => new ClubBoards(pen).Cubby());
        Add("cubby/empty", Cubby, pen => new ClubBoards(pen).Hollow());
        Add("crumbs", new(440, 190), pen => new ClubBoards(pen).Crumbs());

        Add("book", Paper, pen => new ClubPapers(pen).Book(), AllRound(160));
        Add("statsbackground", Paper, pen => new ClubPapers(pen).Charter(), AllRound(130));
        Add("notice", new(200, 200), pen => new ClubPapers(pen).Notice(), AllRound(48));
        Add("seal", new(140, 160), pen => new ClubPapers(pen).Seal());
        Add("mark/check", Mark, pen => new ClubPapers(pen).Stamp(Hex(0x3F9A38)));
        Add("mark/bluecheck", Mark, pen => new ClubPapers(pen).Stamp(Hex(0x2F68B0)));
        Add("mark/white", Mark, pen => new ClubPapers(pen).Tick(SKColors.White));
        Add("mark/ring", Mark, pen => new ClubPapers(pen).Ring());
        Add("inkwell", new(160, 240), pen => new ClubPapers(pen).Inkwell());

        Add("window", new(ClubViews.WindowWidth, ClubViews.WindowHeight), pen => new ClubViews(pen).Window());
        Add("guildfight", View, pen => new ClubViews(pen).Attack());
        Add("guilddefense", View, pen => new ClubViews(pen).Defence());
        Add("void", View, pen => new ClubViews(pen).Void());
        Add("swamp", View, pen => new ClubViews(pen).Swamp());
        Add("treasure", Niche, pen => new ClubViews(pen).Treasure());
        Add("instructor", Niche, pen => new ClubViews(pen).Instructor());
        Add("basket", Niche, pen => new ClubViews(pen).Basket());
        Add("basketfront", Niche, pen => new ClubViews(pen).BasketFront());
        Add("troop", new(660, 250), pen => new ClubViews(pen).Troop());
        Add("toast", new(800, 250), pen => new ClubViews(pen).Toast());

        Add("portallocked", new(280, 280), pen => new ClubViews(pen).BoardedPortal());
        Add("portalfinished", Sign, pen => pen.Thing(Things.Portal, 110, 108, 200));
        // The engine is laid out in units of 420 by 380; enlarged 1.8 times that is 756 by 684, so
        // size and scale must change together.
        Add("guildcatapult", new(756, 684), pen => pen.At(0, 0, 0, 1.8, 1.8, new ClubCatapult(pen).Engine));
        AddFrames("catapultload", CatapultLoads, Sign, (pen, count) => new ClubCatapult(pen).Load(count));

        // The feet end at y = 858, which leaves only 22 units of the canvas beneath them for the
        // shadow.
        Add("easel", new(760, 880), pen => new ClubWorkshop(pen).Easel());
        Add("pot", Pot, pen => new ClubWorkshop(pen).Pot());
        // Uses the pot's canvas so that it can be laid over the pot without an offset: the paint's
        // surface, 64 by 16, has the same centre as the rim of 76 by 24 and leaves its edge
        // showing.
        Add("pot/paint", Pot, pen => new ClubWorkshop(pen).Paint());

        Add("dustsheet/chair", new(380, 560), pen => new ClubToLet(pen).Chair());
        Add("dustsheet/rack", new(420, 600), pen => new ClubToLet(pen).Rack());
        Add("gap", new(260, 340), pen => new ClubToLet(pen).Gap());
        Add("overlay", Room, pen => new ClubToLet(pen).Dusk());
    }
}
