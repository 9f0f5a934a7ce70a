namespace KestroGames.Content;

/// <summary>The hotel's entrance, its snack trolley and the porter's lodge: "hotel/tray/epic/hover".</summary>
[Draws("hotel")]
sealed class HotelParts : ListedPainter
{
    static readonly SKSizeI Luggage = new(200, 170);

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
        Add("luggage/gold", Luggage, pen => new PortersLodge(pen).MoneyBag());
        Add("luggage/fortress", Luggage, pen => new PortersLodge(pen).Trunk());
        Add("luggage/blacksmith", Luggage, pen => new PortersLodge(pen).HatBox());
        Add("crater", Wide, pen => new LiftCrater(pen).Draw(Wide.Width, Wide.Height));
        AddFrames("area", LiftCabin.Bands.Length, new(150, 150), (pen, area) => new LiftFittings(pen).AreaSign(area));
    }

    void AddTrays(string name, bool isEpic)
    {
        foreach (var (ending, look) in new[] { ("", TrayLook.Usual), ("/hover", TrayLook.PointedAt), ("/inactive", TrayLook.TooDear) })
            Add(name + ending, new(230, 340), pen => new SnackTrolley(pen).Tray(look, isEpic));
    }
}
