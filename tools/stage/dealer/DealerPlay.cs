using KestroGames.Varnquist.App;

namespace KestroGames.Varnquist.Stage;

/// <summary>What a player does at the mushroom dealer's.</summary>
public static class DealerPlay
{
    /// <summary>The store takes no two purchases in quicker succession.</summary>
    const double SecondsBetweenPurchases = 3;

    /// <summary>The offers of one kind that the shop shows.</summary>
    public static T[] Offers<T>() where T : Component =>
        [.. ScreenManager.Instance!.CurrentScreen!.Object.GetAllBelow<T>().Where(offer => offer.Object.ActiveInHierarchy)];

    extension(PlayedClient client)
    {
        /// <summary>Scrolls the coat until an offer is at its top, or as far as it goes.</summary>
        public PlayedClient ScrollTo(Component offer)
        {
            const float Headroom = 80;
            var scroller = ScreenManager.Instance!.CurrentScreen!.Object.Find("scroller")!.Get<ScrollRect>()!;
            var content = scroller.Content!;
            content.ToLocal(offer.Rect.ToScreen(new(0, offer.Rect.Rect.Top)), out var top);
            float depth = -top.Y - Headroom;
            content.AnchoredPosition = new(0, Math.Clamp(depth, 0, content.Size.Y - scroller.Rect.Size.Y));
            client.Host.Run(seconds: 0.2);
            return client;
        }

        /// <summary>Takes an offer to the checkout.</summary>
        public PlayedClient Pick<T>(int place = 0) where T : Component
        {
            var offer = Offers<T>()[place];
            client.ScrollTo(offer).Host.Click(offer.Object.Find("buyButton") ?? offer.Object);
            return client.Settle();
        }

        /// <summary>From the checkout to the practice store's till.</summary>
        public PlayedClient GoToTill()
        {
            client.Host.Run(SecondsBetweenPurchases);
            return client.Press("okButton");
        }

        /// <summary>Starts the service of films, as the real program does, and waits for its first one.</summary>
        public PlayedClient WithFilms()
        {
            RewardedVideoManager.Service = new PracticeVideos();
            RewardedVideoManager.Initialize();
            RewardedVideoManager.TrySetUserID(PlayedClient.Model, assumeLoggedIn: true);
            client.Host.Until(RewardedVideoManager.IsVideoAvailable, what: "the first film", look: false);
            return client;
        }
    }
}
