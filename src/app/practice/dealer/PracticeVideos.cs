using KestroGames.Content;
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.App;

/// <summary>Stands in for the service of rewarded videos, with the town's own commercials in turn. A film pays only once the world has counted it.</summary>
public sealed class PracticeVideos : IRewardedVideoService
{
    static readonly TimeSpan shootingTime = TimeSpan.FromSeconds(90), pauseAfterFailure = TimeSpan.FromSeconds(30);

    string customer = "";
    int shownFilms;
    string cachedLanguage = "";
    DateTime nextOrder;
    PracticeCinema? cinema;

    public event Action? Started, AdOpened, AdClosed, AdAvailable, AdUnavailable;
    public event Action<string>? AdShowFailed, AdRewarded;
    public event Action<AdImpression>? ImpressionReady;

    /// <summary>The films lead nowhere.</summary>
    public event Action AdClicked { add { } remove { } }

    /// <summary>A film is made only once somebody has asked for one, and again if that failed.</summary>
    public bool IsVideoReady
    {
        get
        {
            if (!IsCached && Clock.Utc >= nextOrder) Cache(NextFilm);
            return IsCached;
        }
    }

    static string Language => LocaProvider.CurrentLanguage ?? "en";

    /// <summary>In another language the films have to be made anew.</summary>
    bool IsCached => cachedLanguage == Language;

    string NextFilm => FilmServer.AddressOf(Commercial.Names[shownFilms % Commercial.Names.Count], Language);

    public void Start(string appKey, IReadOnlyDictionary<string, string> metaData) => Started?.Invoke();
    public void SetUserId(string userId) => customer = userId;
    public void SetDynamicUserId(string userId) => customer = userId;
    public void SetPaused(bool paused) => cinema?.SetPaused(paused);
    public void ValidateIntegration() => Log.Info($"practice videos: {Commercial.Names.Count} films");

    public void LaunchTestSuite() => Log.Info("practice videos: they have no tests of their own");

    public void ShowVideo(string placementName)
    {
        var page = cinema = PracticeCinema.Show(onClosedEarly: End);
        AdOpened?.Invoke();
        Ask(Partners.FilmWished, () =>
        {
            ImpressionReady?.Invoke(new("practice", placementName, "rewarded", Revenue: null));
            page.Play(NextFilm, onEnded: () => Ask(Partners.FilmWatched, Reward), Fail);
            shownFilms++;
            Cache(NextFilm);
        });

        // A film that was watched to its end is paid for even if its page has been closed since.
        void Ask(string path, Action granted) => Web.Send(Partners.Call(path, customer, placementName), answer =>
        {
            if (answer.Success && (cinema == page || path == Partners.FilmWatched)) granted();
            else if (cinema == page) Fail(answer.ErrorText, Explain(answer, path));
        });

        void Reward()
        {
            AdRewarded?.Invoke(placementName);
            if (cinema == page) End();
        }
    }

    /// <returns>A text ID. A film whose end was reported in vain may have been counted all the same.</returns>
    static string Explain(WebAnswer answer, string path) => answer.Text.Contains(Partners.NoMoreFilms) ? "practice_film_enough"
        : path == Partners.FilmWatched && answer.Status != Partners.Refused ? "practice_film_unconfirmed"
        : "practice_film_failed";

    /// <summary>The films that were made stay ready while the next one is shot.</summary>
    void Cache(string film)
    {
        string language = Language;
        nextOrder = DateTime.MaxValue;
        Web.Send(new WebRequest(film) { Timeout = shootingTime }, answer =>
        {
            if (answer.Success) cachedLanguage = language;
            nextOrder = Clock.Utc + pauseAfterFailure;
            (IsCached ? AdAvailable : AdUnavailable)?.Invoke();
        });
    }

    void End()
    {
        CloseCinema();
        AdClosed?.Invoke();
    }

    void Fail(string error) => Fail(error, "practice_film_failed");

    void Fail(string error, string textID)
    {
        CloseCinema();
        AdShowFailed?.Invoke(error);
        Tell(textID);
    }

    void CloseCinema()
    {
        if (cinema != null) PracticeSheet.Close(cinema);
        cinema = null;
    }

    static void Tell(string textID) =>
        PracticeSheet.Show(LocaProvider.Localize("practice_film_title"), LocaProvider.Localize(textID), new PracticeChoice("ok"));
}
