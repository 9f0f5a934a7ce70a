/*
 * Serves a prepared web answer as the film, starts the action that plays it, and checks what is
 * left when it is over. Play sets up the client, the route and a follow-up that raises followed.
 * The tests then let the host run and compare that count with the key block and the overlay or
 * screen.
 */
using SkiaSharp;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>However a film ends, the game goes on once and has its keys back.</summary>
public class VideoPlayerTests : WithClient
{
    /// <summary>
    /// A count and not a flag, so that a follow-up run twice is noticed as well as one that never
    /// runs.
    /// </summary>
    int followed;

    static VideoPlayerUI Overlay => ScreenManager.Instance!.VideoPlayerUI!;

    static byte[] OneSecond()
    {
        // Two frames, of which the second brings no picture data, and 44100 silent samples make a
        // film small enough to build for each test.
        using var picture = new SKBitmap(16, 16);
        return AviWriter.Write(new(16, 16, 2, [picture.Encode(SKEncodedImageFormat.Jpeg, 80).ToArray(), default], new(new float[44100])));
    }

    void Play(WebAnswer film)
    {
        client = new PlayedClient().Enter().CloseDialogs();
        Web.Route("cinema.invalid", _ => film);
        new PlayVideoAction("https://cinema.invalid/film.avi", new ExecuteActionAction(() => followed++)).Execute();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_film_is_watched_or_skipped_twice(bool skips)
    {
        Play(WebAnswer.Of(OneSecond()));
        Await(ScreenType.VideoPlayer);
        Assert.True(InputHandler.BlockKeyInputs);

        client.Host.Click((skips ? Overlay.SkipButton : Overlay.PlayButton).Object);
        // Another click on the same button must not run the follow-up again: the count has to end
        // at 1.
        if (skips) client.Host.Click(Overlay.SkipButton.Object);
        client.Host.Run(seconds: 3);

        Assert.Equal((1, false, false), (followed, InputHandler.BlockKeyInputs, Overlay.Object.Active));
    }

    [Theory]
    [InlineData("missing")]
    [InlineData("cut short")]
    [InlineData("another format")]
    public void A_film_that_cannot_be_played_is_passed_over(string trouble)
    {
        Play(trouble switch
        {
            "missing" => WebAnswer.Of("", 404),
            "cut short" => WebAnswer.Of(OneSecond()[..500]),
            _ => WebAnswer.Of("....ftypmp42...."),
        });
        client.Host.Run(seconds: 2);

        Assert.Equal((1, false, ScreenType.Town), (followed, InputHandler.BlockKeyInputs, Screen));
    }

    [Theory]
    [InlineData(200)]
    [InlineData(404)]
    public void A_film_that_comes_too_late_calls_nobody_back(int status)
    {
        Play(status == 200 ? WebAnswer.Of(OneSecond()) : WebAnswer.Of("", status));
        // Logs out before the host runs again, so the film or the 404 meets a game that has been
        // left. Neither may raise the count.
        new LogoutCommand("test").Execute();
        client.Host.Run(seconds: 2);

        Assert.Equal((0, false, false), (followed, InputHandler.BlockKeyInputs, Overlay.Object.Active));
    }
}
