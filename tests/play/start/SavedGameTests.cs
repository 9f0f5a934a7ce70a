/*
 * Empties the world file of a player who has already entered, starts again, and expects the first
 * dialog to say that the saved game was restored.
 */
namespace KestroGames.Varnquist.PlayTests;

public class SavedGameTests : WithClient
{
    [Fact]
    public void The_first_screen_tells_of_a_restored_game()
    {
        string file = Path.Combine(Files.Folder, "world.db");
        new PlayedClient(file: file).Enter().Dispose();
        File.WriteAllBytes(file, []);
        ForgetAllButFiles();

        client = new PlayedClient(file: file);
        Await(ScreenType.Dialog);
        Assert.Contains(OnTop.Object.GetAllBelow<RichText>(), text => text.PlainText == "Saved game restored");
    }
}
