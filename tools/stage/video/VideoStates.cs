/*
 * Opens the film in the video player, either untouched or running; Playing builds on Still and
 * presses its play button.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The film of the legendary dungeon.</summary>
public static class VideoStates
{
    [State("VideoPlayer", "still")]
    static void Still(PlayedClient client)
    {
        client.Enter().CloseDialogs();
        new PlayVideoAction(PracticeWorld.FilmServer.AddressOf("holiday"), followAction: null).Execute();
        client.Await(ScreenType.VideoPlayer);
    }

    [State("VideoPlayer", "playing")]
    static void Playing(PlayedClient client)
    {
        Still(client);
        client.Host.Click(ScreenManager.Instance!.VideoPlayerUI!.PlayButton.Object);
        // Waits for the film's own position, not for a fixed time, so slow loading doesn't change
        // the picture.
        client.Host.Until(() => ScreenManager.Instance.VideoPlayerUI.Player.Position >= 3);
        client.IsMoment = true;
    }
}
