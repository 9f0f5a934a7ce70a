/*
 * Puts the dealer's backgrounds, portraits and offer packs on the shelf, and after them the icons
 * and frames that the offers use. Fill goes by the keys of Theme.Dealer: each dress gets a day and
 * a night picture, a portrait by Portrait and a pack by Pack. Pack also works out where the eyes
 * sit on the scaled figure.
 */
namespace KestroGames.Content;

/// <summary>The mushroom dealer in all his dresses, and the pictures of his offers.</summary>
sealed class DealerShelf : Shelf
{
    /// <summary>How large he is shown above a pack.</summary>
    const float MouldScale = 0.85f;

    public override void Fill()
    {
        // A new key in Theme.Dealer is enough to ask for all of this, so art must exist for it
        // under dealer/, coat/mould/ and coat/pack/.
        foreach (string dress in Theme.Dealer.Keys)
        {
            foreach (string time in new[] { "day", "night" }) Put($"mushroomdealer/{dress}_{time}{Q}", $"bg_{dress}_{time}", Art($"dealer/{dress}/{time}"));
            Portrait(dress);
            Pack(dress == "default" ? "specialofferdefault" : "pack" + dress, dress, $"coat/pack/{dress}");
        }
        Portrait("goldenframe");
        Portrait("blackmarket");
        // Same layout with the crowned figure; the finger and the gold frame travel as additional
        // content.
        Pack("framegold", "crowned", "coat/card/golden", "coat/finger", "portraitframe/gold");
        Put($"dealer/dealersprites{Q}", Data(new { DealerEyes = Arts("dealer/eyes", MushroomDealer.EyeFrames) }));
        // There is one eye picture for each entry of Blinks, so the two cannot differ in number.
        Put($"dealer/specialofferanimations{Q}", Data(new { DealerFinger = Art("coat/finger"), DealerEyes = Arts("coat/blink", MouldsCoat.Blinks.Length) }));
        Put($"dealer/blackmarket{Q}", Data(new
        {
            OfferHourglasses = Arts("icon/hourglass", "icon/hourglassbig", "contraband/hourglasses"),
            OfferLuckyCoins = Arts("icon/luckycoinsbig"),
        }));
        Put($"dealer/basicoffer{Q}", Data(new
        {
            BasicOfferBackground = Art("coat/card"), BasicOfferBackgroundInactive = Art("coat/card/inactive"), BonusBadge = Art("panel/badge"),
            MushroomGuys = Arts("coat/porter", Porter.Loads), VoucherButton = Icon("circusticket"), OfferWallButton = Icon("survey"),
        }));
        Put($"dealer/specialoffericons{Q}", Data(new
        {
            ContentBackground = Art("coat/patch"), Mushrooms = Icon("mushroomsrewardbig"), Gold = Icon("goldrewardbig"), LifePotion = Icon("lifepotion"),
            Mount = Art("stable/good/mount/4"), LevelUp = Icon("xprewardbig"), SilverFrame = Art("portraitframe/silver"),
            WoodSmall = Icon("woodrewardmedium"), WoodLarge = Icon("woodrewardbig"), StoneSmall = Icon("stonerewardmedium"),
            StoneLarge = Icon("stonerewardbig"), HourglassesSmall = Icon("hourglass"), HourglassesLarge = Art("contraband/hourglasses"),
            SoulsSmall = Icon("soulsrewardmedium"), SoulsLarge = Icon("soulsrewardbig"),
            MetalSmall = Icon("metal"), MetalLarge = Art("contraband/metal"),
            ArcaneSmall = Icon("arcanerewardmedium"), ArcaneLarge = Icon("arcanerewardbig"),
            LuckyCoinsSmall = Icon("luckycoins"), LuckyCoinsLarge = Icon("luckycoinsbig"),
            WorldBossBanner = Icon("worldbossbanners"), WorldBossCatalysts = Icon("worldbosscatalysts"),
        }));
    }

    static ArtRecipe Icon(string name) => Art("icon/" + name);

    static object Point(float x, float y) => new { X = x, Y = y };

    void Portrait(string dress) => Put($"dealerportrait/portrait_{dress}{Q}", $"dealerportrait_{dress}{Q}", Art($"dealer/{dress}/portrait"));

    /// <summary>
    /// The dress must be "default", "crowned" or a key of Theme.Dealer, because the glow colour of
    /// any other name is looked up there. Without more pictures AdditionalContent is empty.
    /// </summary>
    void Pack(string name, string dress, string card, params string[] more)
    {
        var size = MouldsCoat.MouldSize;
        var eyes = MouldsCoat.Eyes;
        // Eyes are placed from the middle of the figure, with up as positive, and scaled along
        // with it. On a mould 200 wide and 300 high with eyes centred at 120, 100 they stand at
        // (120 - 100) * 0.85 = 17 and (150 - 100) * 0.85 = 42.5. X6 keeps leading zeros, so a
        // colour has six digits.
        Put($"dealer/{name}{Q}", Data(new
        {
            OfferBackground = Art(card), Dealer = Art($"coat/mould/{dress}"), AdditionalContent = Arts(more),
            DealerSize = Point(size.Width * MouldScale, size.Height * MouldScale), DealerPosition = Point(250, 14), HandStartPosition = Point(70, -250),
            HasAnimatedEyes = true, EyeSize = Point(eyes.Width * MouldScale, eyes.Height * MouldScale),
            EyePosition = Point((eyes.MidX - size.Width / 2) * MouldScale, (size.Height / 2 - eyes.MidY) * MouldScale),
            HeaderColor = "#FFF0B0", GlowColor = $"#{(dress is "default" or "crowned" ? 0xFFD45A : Theme.Dealer[dress].Accent):X6}",
        }));
    }
}
