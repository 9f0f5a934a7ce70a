/*
 * Lists the pictures of the hotel: the trolley with its trays, the porter's lodge, the crater with
 * the gate, the guests and the area signs. The constructor ties a name and a size to a painter,
 * which creates its drawing class anew on the pen or figure passed in. AddTrays spares writing out
 * the trays' three looks twice.
 */
namespace KestroGames.Content;

/// <summary>The hotel's entrance, its snack trolley and the porter's lodge: "hotel/tray/epic/hover".</summary>
[Draws("hotel")]
sealed class HotelParts : ListedPainter
{
    static readonly SKSizeI Luggage = new(200, 170), Guest = new(600, 680);
    /// <summary>
    /// The feet stand 30 above the lower edge of the guest's picture and 20 to the right of its
    /// middle.
    /// </summary>
    static readonly Knot GuestsFeet = (320, 650);

    public HotelParts()
    {
        Add("trolley", new(HotelFloors.LandingWidth, HotelFloors.LandingHeight), pen => new SnackTrolley(pen).Scene());
        Add("shopkeeper", new(520, 620), pen => new SnackTrolley(pen).Keeper());
        Add("chalkboard", new(200, 220), pen => new SnackTrolley(pen).ChalkBoard());
        AddTrays("tray", isEpic: false);
        AddTrays("tray/epic", isEpic: true);
        Add("lodge", new(ClubRoom.Width, ClubRoom.Height), pen => new PortersLodge(pen).Wall());
        Add("keyboard", new(400, 400), pen => new PortersLodge(pen).KeyBoard(), border: AllRound(90));
        Add("key", new(150, 84), pen => new PortersLodge(pen).Key());
        Add("cart", new(190, 190), pen => new PortersLodge(pen).Cart());
        Add("podium", new(640, 330), pen => new PortersLodge(pen).Podium());
        Add("luggage/gold", Luggage, pen => new PortersLodge(pen).MoneyBag());
        Add("luggage/fortress", Luggage, pen => new PortersLodge(pen).Trunk());
        Add("luggage/blacksmith", Luggage, pen => new PortersLodge(pen).HatBox());
        // This painter takes the size as well, since LiftCrater lays out its sky, rims and ground
        // by the width and height it receives.
        Add("crater", Wide, (pen, size) => new LiftCrater(pen).Draw(size));
        Add("gate", new(LiftGate.Width, LiftGate.Height), pen => new LiftGate(pen).Draw());
        AddFigure("guest/knight", Guest, GuestsFeet, figure => new BathingKnight(figure).Draw());
        AddFigure("guest/wizard", Guest, GuestsFeet, figure => new DozingWizard(figure).Draw());
        AddFigure("guest/orc", Guest, GuestsFeet, figure => new OrcTourist(figure).Draw());
        AddFrames("area", LiftCabin.Bands.Length, new(AreaSigns.Size, AreaSigns.Size), (pen, area) => new AreaSigns(pen).Draw(area));
    }

    void AddTrays(string name, bool isEpic)
    {
        // An ending is joined to the name, so "tray/epic" yields "tray/epic", "tray/epic/hover"
        // and "tray/epic/inactive". The loop variables are new in each round, so a painter that
        // runs later still has its own look.
        foreach (var (ending, look) in new[] { ("", TrayLook.Usual), ("/hover", TrayLook.PointedAt), ("/inactive", TrayLook.TooDear) })
            Add(name + ending, new(230, 340), pen => new SnackTrolley(pen).Tray(look, isEpic));
    }
}
