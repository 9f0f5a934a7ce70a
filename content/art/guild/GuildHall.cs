namespace KestroGames.Content;

/// <summary>The guild's club house and what hangs and stands in it: "guildhall/banner".</summary>
[Draws("guildhall")]
sealed class GuildHall : ListedPainter
{
    public const int CatapultLoads = 3;

    static readonly SKSizeI Room = new(ClubRoom.Width, ClubRoom.Height), Paper = new(ClubPapers.Side, ClubPapers.Side), Mark = new(68, 68), Sign = new(220, 220);
    static readonly SKSizeI View = new(ClubViews.ViewWidth, ClubViews.ViewHeight), Niche = new(ClubViews.NicheSide, ClubViews.NicheSide);
    static readonly SKSizeI Pot = new(ClubWorkshop.PotSide, ClubWorkshop.PotSide);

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
        Add("steward", new(430, 560), pen => new ClubFurniture(pen).Steward());

        Add("book", Paper, pen => new ClubPapers(pen).Book(), AllRound(160));
        Add("statsbackground", Paper, pen => new ClubPapers(pen).Charter(), AllRound(130));
        Add("notice", new(200, 200), pen => new ClubPapers(pen).Notice(), AllRound(48));
        Add("seal", new(140, 160), pen => new ClubPapers(pen).Seal());
        Add("mark/check", Mark, pen => new ClubPapers(pen).Tick());
        Add("mark/bluecheck", Mark, pen => new ClubPapers(pen).Tick(Hex(0x24508A)));
        Add("mark/white", Mark, pen => new ClubPapers(pen).Tick(SKColors.White));
        Add("mark/cross", Mark, pen => new ClubPapers(pen).Cross());
        Add("mark/none", Mark, pen => new ClubPapers(pen).Dash());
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

        AddSign("portallocked", Things.Lock);
        AddSign("portalfinished", Things.Portal);
        Add("guildcatapult", new(420, 380), pen => new ClubCatapult(pen).Engine());
        AddFrames("catapultload", CatapultLoads, Sign, (pen, count) => new ClubCatapult(pen).Load(count));

        Add("easel", new(760, 880), pen => new ClubWorkshop(pen).Easel());
        Add("pot", Pot, pen => new ClubWorkshop(pen).Pot());
        Add("pot/paint", Pot, pen => new ClubWorkshop(pen).Paint());
        Add("dustsheet/chair", new(380, 560), (pen, size) => new ClubWorkshop(pen).DustSheet(size, shoulder: 220));
        Add("dustsheet/rack", new(420, 520), (pen, size) => new ClubWorkshop(pen).DustSheet(size, shoulder: 90));
        Add("overlay", Room, pen => pen.Box(0, 0, ClubRoom.Width, ClubRoom.Height, Cool.Fade(.3)));
    }

    void AddSign(string name, Action<Pen> thing) => Add(name, Sign, pen => pen.Thing(thing, 110, 108, 200));
}
