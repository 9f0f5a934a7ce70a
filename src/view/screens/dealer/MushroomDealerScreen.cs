namespace KestroGames.Varnquist.View.Screens;

/// <summary>Mister Mould at his stall, beside his offers. Whatever lives in the tree keeps away from the great sales.</summary>
public sealed class MushroomDealerScreen : AVQScreen<NullScreenProperties>
{
    [Bound] Image background = null!;
    [Bound] SpriteFrameAnimation defaultDealerEyes = null!;

    public override ScreenType Type => ScreenType.MushroomDealer;
    public override NavigationSection NavigationSection => NavigationSection.Dealer;
    public override string AmbientSound => "mushroomdealer";
    public override ContentIdentifier[] PreloadList => [OfferSprites.Identify<DealerSprites>(), Background];

    Tavern Tavern => GameModel.Tavern;

    ContentIdentifier Background => ContentIdentifierHelper.GetDealerBackground(GameModel.Server.GetDaytime(false), Tavern.SpecialEvent, Tavern.IsMushroomSale);

    bool IsGreatSale => Tavern.SpecialEvent is SpecialEvent.Blackfriday or SpecialEvent.WinterSale or SpecialEvent.SummerSale
        || ContentIdentifierHelper.GetEventName(Tavern.SpecialEvent, Tavern.IsMushroomSale, isWinter: false) == "crazy";

    public override void OnOpenScreen()
    {
        // Night may have fallen while it was loading.
        var wanted = Background;
        ContentManager.LoadContent(wanted, () => background.Sprite = ContentManager.GetContent<Sprite>(wanted));
        defaultDealerEyes.Object.Active = !IsGreatSale;
        defaultDealerEyes.AnimationFrames = OfferSprites.Get<DealerSprites>().DealerEyes;
        ChangeDealerEyes();
    }

    /// <summary>They never look where they did at the last visit.</summary>
    void ChangeDealerEyes()
    {
        int frames = defaultDealerEyes.FrameCount;
        if (frames > 2) defaultDealerEyes.CurrentAnimationFrame = (defaultDealerEyes.CurrentAnimationFrame + Rand.Shared.Range(1, frames - 1)) % frames;
    }
}
