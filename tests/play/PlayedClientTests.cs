/*
 * Starts the client wide and upright, enters the world with a Bard, and compares the texts on the
 * screen before it looks at the data that came with the scene.
 */
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

public class PlayedClientTests : Fresh
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_client_starts_and_enters_the_world(bool portrait)
    {
        using var client = new PlayedClient(portrait);
        client.Enter(Class.Bard, level: 12);
        client.Bless("gold", 400);
        Assert.Equal((PlayedClient.Name, "12", "5"),
            (PlayedClient.ShownText("nameText"), PlayedClient.ShownText("levelText"), PlayedClient.ShownText("goldText")));
        TheSceneHasItsData();
    }

    static void TheSceneHasItsData()
    {
        // None is no event and has no multiplier to check.
        Assert.All(Enum.GetValues<SpecialSubEvent>().Where(type => type != SpecialSubEvent.None),
            type => Assert.True(SpecialEventProvider.GetSubEventMultiplicator(type) > 0, $"{type}"));
        // Pairs are counted without repeats, so a mount that is listed twice cannot stand in for a
        // missing one.
        Assert.Equal(8, GameDataProvider.MountData.Mounts.Select(mount => (mount.Type, mount.Attitude)).Distinct().Count());
        var comics =
            new[] { ComicType.HeroBoard, ComicType.Tavern, ComicType.Training }.Select(type => GameDataProvider.ComicConfigs.GetConfig(type)!.ComicImageData);
        Assert.Equal([7, 8, 6], comics.Select(pictures => pictures.Count));
        // A picture whose lower anchor reached its upper one would have no area.
        Assert.All(comics.SelectMany(pictures => pictures),
            picture => Assert.True(picture.AnchorsMin.X < picture.AnchorsMax.X && picture.AnchorsMin.Y < picture.AnchorsMax.Y));
    }
}
