/*
 * Holds the table of expedition stories, each with its limit and its encounters in order, with the
 * bounties appended as stories of one encounter. ExpeditionShelf builds its configuration and
 * picture bundles from this, so the numbers and names here decide what it puts out.
 */
namespace KestroGames.Content;

/// <summary>What expeditions tell. Whoever follows a story to its end earns about twice as much as with single finds.</summary>
public static class ExpeditionStories
{
    /// <summary>
    /// Stories without a limit use the negative value; bounties use neither constant and have a
    /// limit of 1.
    /// </summary>
    const int Endless = -1, Often = 3;

    /// <summary>
    /// A number below 1000 is ten times the story plus the place in it: 43 is the third encounter
    /// of story 4. Points grow along a story, as in Unicorn with 1 + 2 + 3 + 9 = 15; KeyChest,
    /// worth nothing, is the exception.
    /// </summary>
    public static readonly IReadOnlyList<ExpeditionStory> All =
    [
        new("ToiletPaper", Endless, new ExpeditionEncounter(11, "ToiletPaper", 2)),
        new("Dragon", Often, new(21, "DragonBait", 1), new(22, "Dragon", 7)),
        new("Phoenix", Often, new(31, "Campfire", 1), new(32, "Phoenix", 4), new(33, "Ash", 5)),
        new("Unicorn", Often, new(41, "UnicornTrace1", 1), new(42, "UnicornTrace2", 2), new(43, "UnicornTrace3", 3), new(44, "Unicorn", 9)),
        new("Cupcake", Endless, new ExpeditionEncounter(51, "Cupcake", 3)),
        new("StrawberryCake", Often, new ExpeditionEncounter(61, "StrawberryCake", 4)),
        new("WinnersPodium", Often, new(71, "SmallObstacle", 1), new(72, "BigObstacle", 3), new(73, "WinnersPodium", 6)),
        new("Damsel", Often, new(81, "Socks", 1), new(82, "Clothes", 3), new(83, "Damsel", 6)),
        new("Excalibur", Often, new(91, "ExcaliburInStone", 2), new(92, "ExcaliburBent", 3), new(93, "ExcaliburBroken", 5)),
        new("Well", Often, new(101, "Well", 1), new(102, "WellGirl", 3), new(103, "WellGirlBalloon", 6)),
        new("FrogPrince", Often, new(111, "Prince", 2), new(112, "Frog", 6)),
        new("Frankenstein", Often, new(121, "Bodypart1", 1), new(122, "Bodypart2", 2), new(123, "Bodypart3", 3), new(124, "Frankenstein", 9)),
        new("KeyChest", Often, new(131, "Key", 0), new(132, "Chest", 0)),
        new("Dummy1", Endless, new ExpeditionEncounter(1, "Dummy1", 2)),
        new("Dummy2", Endless, new ExpeditionEncounter(2, "Dummy2", 2)),
        new("Dummy3", Endless, new ExpeditionEncounter(3, "Dummy3", 2)),
        .. Bounties.Select(bounty => new ExpeditionStory(bounty.Name, 1, new ExpeditionEncounter(bounty.Number, bounty.Name, 0))),
    ];

    /// <summary>
    /// This has to be a property or stand above All: static fields are initialised in the order
    /// they are written, so a field down here would still be null when All reads it. A bounty is
    /// 1000 plus its story's number, 1004 for Unicorn.
    /// </summary>
    static IEnumerable<(int Number, string Name)> Bounties =>
    [
        (1000, "BountyDummy"), (1002, "BountyDragon"), (1003, "BountyPhoenix"), (1004, "BountyUnicorn"), (1007, "BountyPodium"),
        (1008, "BountyDamsel"), (1009, "BountyExcalibur"), (1010, "BountyWishingWell"), (1011, "BountyFrogPrince"), (1012, "BountyFrankenstein"),
    ];

    public static IEnumerable<ExpeditionEncounter> Encounters => All.SelectMany(story => story.Encounters);
}
