/*
 * Compares lists gathered by reflection or from enums with what the game, its stage and the
 * practice world provide, and reports whatever has no counterpart. Each test builds the sequence
 * of missing entries and hands it to AssertNone, which fails with their names. A new screen, menu
 * section or request is therefore checked without being entered here.
 */
using System.Reflection;
using KestroGames.Content;
using KestroGames.PracticeWorld;
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Nobody edits a central list, so nothing but these tests tells that a screen, a command or a way has been left out.</summary>
public class CompletenessTests : Fresh
{
    /// <summary>Numbers that are kept free: nothing opens them.</summary>
    static readonly ScreenType[] unused =
    [
        ScreenType.None, ScreenType.Smithy, ScreenType.Twitter, ScreenType.UnderworldFindHero, ScreenType.CalendarDoor, ScreenType.Reward,
        ScreenType.GuildInfo, ScreenType.GuildStart,
    ];

    [Fact]
    public void Every_screen_has_a_template_and_a_played_example()
    {
        string[] screens = [.. Enum.GetValues<ScreenType>().Except(unused).Select(type => type.ToString())];

        AssertNone(screens.Except(TemplateIndex.Game.Names));
        // A screen for which no state is listed fails too, because Any is false for an empty
        // sequence.
        AssertNone(screens.Where(screen => !States.Of(screen).Any(state => States.IsPlayed(screen, state))));
    }

    [Fact]
    public void Every_entry_of_the_menu_opens_something()
    {
        var opened =
            from type in typeof(Features).Assembly.GetTypes()
            from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
            from mark in method.GetCustomAttributes<OpensAttribute>()
            where !mark.ByKey
            select mark.Section;

        // Sections without a face, or whose face is no feature, are dropped by the pattern before
        // the comparison. Methods marked ByKey do not count as opening a section.
        AssertNone(Enum.GetValues<NavigationSection>().Where(section => NavigationFaces.Of(section) is { IsFeature: true }).Except(opened));
    }

    /// <summary>A request names its command in its constructor.</summary>
    [Fact]
    public void The_world_serves_every_request_of_the_client()
    {
        var world = typeof(World).Assembly.GetTypes();
        // The base type is looked up by its name, and Single throws unless exactly one type bears
        // it. Case is ignored when the names are compared later.
        var served = world.Where(world.Single(type => type.Name == "Command").IsAssignableFrom).Select(type => type.Name)
            .ToHashSet(StringComparer.OrdinalIgnoreCase);
        var requests = typeof(ARequest).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(ARequest)) && !type.IsAbstract);

        // One literal from any constructor is enough, but it must equal a command's type name as a
        // whole; a part of it does not count.
        AssertNone(requests.Where(request => !WordsOf(request).Any(served.Contains)).Select(request => request.Name));

        static IEnumerable<string> WordsOf(Type request) =>
            request.GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).SelectMany(Literals.Of);
    }

    static void AssertNone<T>(IEnumerable<T> names) => Assert.True(!names.Any(), string.Join(", ", names));
}
