/*
 * Holds the written list of blessings against the methods that carry them out, and tries the
 * largest number on a purse.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

public class BlessingTests : WithHero
{
    [Fact]
    public void The_list_for_players_has_just_the_words_that_the_world_knows()
    {
        var known =
            from method in typeof(Blessings).GetMethods(BindingFlags.Instance | BindingFlags.NonPublic)
            where method.CustomAttributes.Any(mark => mark.AttributeType.Name == "WordAttribute")
            select method.Name.ToLowerInvariant();
        // Takes the lower-case words between backticks. Both sides are sorted with duplicates
        // kept, so a word listed twice fails too.
        var listed = Regex.Matches(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "bless.md")), "`([a-z]+)`").Select(word => word.Groups[1].Value);

        Assert.Equal(known.Order(), listed.Order());
    }

    [Fact]
    public void No_number_is_large_enough_to_bring_debts()
    {
        Enter();
        // Added to coins already there, this would overflow into a negative sum if nothing capped
        // it.
        Bless("gold", long.MaxValue);
        Assert.InRange(Purse.Coins, 1, long.MaxValue);
    }
}
