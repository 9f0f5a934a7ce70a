/*
 * Checks that what the dungeon themes name really exists, and that their effects on screen live as
 * long as they should. The first test loads the data of each theme, gathers its voice lines,
 * sounds and effects, and looks them up in the texts, the shelf and the templates. The second
 * follows one particle effect through changes of section and then switches effects off.
 */
using KestroGames.Content;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The data of the legendary dungeon's themes, whose names are put together by rule and so escape the check of written ones.</summary>
public class ThemeTests : WithClient
{
    [Fact]
    public void Every_theme_has_the_words_sounds_and_effects_that_its_data_name()
    {
        client = new PlayedClient().Enter();
        foreach (var theme in Enum.GetValues<IADungeonType>().Except([IADungeonType.None]))
        {
            client.MeetRun(theme).AtRoom(1);
            ContentManager.LoadContent(DotData.GetIdentifier(theme), null);
            // Loading goes on while the client runs, and DotData.Current is read only once the
            // theme's content is there.
            client.Host.Until(() => ContentManager.HasContent(DotData.GetIdentifier(theme)), look: false);
            var data = DotData.Current;
            // Reads the lists by reflection, so a list added to the mapping is checked too. Each
            // property must be a List<DotVoiceInfo>, or the cast fails.
            var lines = typeof(DotVoiceMapping).GetProperties().Select(list => (List<DotVoiceInfo>)list.GetValue(data.VoiceMapping)!).ToList();
            Assert.All(lines, Assert.NotEmpty);
            Assert.All(lines.SelectMany(list => list), line => Assert.True(Templates.KnowsText!(line.LocaKey), line.LocaKey));

            // The sign is dropped before the lookup: a face of -400 would be sought as boss 400
            // and as boss_intro_400.
            var bosses = Model.Dungeons.Floors.Select(floor => Math.Abs((int)floor.BossFaceID)).ToList();
            Assert.All(bosses, boss => Assert.Equal(DungeonEnemyType.Boss, data.MonsterMapping.GetType(boss)));
            string[] sounds =
            [
                .. lines.SelectMany(list => list).Select(line => line.Path),
                .. data.AmbientMapping.AmbientSounds.Select(noise => noise.GetVariant()),
                .. bosses.Select(boss => $"{DotSounds.GetBossBundle(theme)}/boss_intro_{boss}"),
                .. Enum.GetValues<DungeonTrap>().Except([DungeonTrap.None]).Select(DotSounds.GetTrapSound),
                .. Model.Dungeons.Floors.Select(floor => LoopAt(floor.StartRoom)),
            ];
            Assert.All(sounds, sound => Assert.True(Content.Shelf.Sound(sound) != null, sound));

            var effects = data.Info.Effects.SelectMany(floor => floor).Concat(data.Info.EffectsOtherScreens);
            Assert.All(effects, effect => Assert.Contains($"parts/Dot{effect.EffectType}", TemplateIndex.Game.Names));
        }

        static string LoopAt(int room)
        {
            // The ambient sound is chosen from the model, so the room is moved to the floor's
            // start first. It stays there until AtRoom(1) sets it for the next theme.
            Model.Dungeons.Room = room;
            string name = DotSounds.GetAmbientSound(Model);
            return $"sounds/ambient/{name}/{name}";
        }
    }

    [Fact]
    public void Effects_are_made_once_and_go_when_the_player_wants_none()
    {
        client = new PlayedClient().StartRun(IADungeonType.Vevuzu).Visit(NavigationSection.LegendaryDungeon);
        var snow = Assert.Single(OnTop.Object.GetAllBelow<Particles>());
        Visit(NavigationSection.LegendaryDungeonStatistics);
        Visit(NavigationSection.LegendaryDungeonMain);
        // The same object must still be there, and alone: coming back neither makes a second
        // effect nor replaces the first.
        Assert.Same(snow, Assert.Single(OnTop.Object.GetAllBelow<Particles>()));
        Assert.True(snow.Count > 0);

        Model.Settings.EventEffects = false;
        Visit(NavigationSection.LegendaryDungeonStatistics);
        Visit(NavigationSection.LegendaryDungeonMain);
        // The setting is followed when the section is visited again; the old effect is destroyed
        // and no new one made.
        Assert.True(snow.Destroyed);
        Assert.Empty(OnTop.Object.GetAllBelow<Particles>());
    }
}
