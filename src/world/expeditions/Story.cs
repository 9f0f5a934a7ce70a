using System.Text.Json.Serialization;

namespace KestroGames.PracticeWorld;

/// <summary>Encounters that follow one another. Its number is their tens; each straw man and each notice is a story by itself.</summary>
readonly record struct Story(int Number)
{
    static readonly Dictionary<Story, ExpeditionStory> all = ExpeditionStories.All.ToDictionary(story => Of(story.Encounters[0].Number));
    static readonly Dictionary<int, int> points = ExpeditionStories.Encounters.ToDictionary(encounter => encounter.Number, encounter => encounter.Points);

    public static readonly Story Paper = Of(EncounterID.ToiletPaper), KeyAndChest = Of(EncounterID.Key);
    public static readonly Story[] Cakes = [Of(EncounterID.Cupcake), Of(EncounterID.StrawberryCake)];
    public static readonly Story[] StrawMen = [Of(EncounterID.Dummy1), Of(EncounterID.Dummy2), Of(EncounterID.Dummy3)];

    /// <summary>Those of several steps that earn points.</summary>
    public static readonly Story[] Tales = [.. all.Keys.Where(story => story.Length > 1 && story != KeyAndChest)];

    public static readonly Story[] Missions = [Paper, .. Cakes, .. Tales];

    [JsonIgnore] public int Length => all[this].Encounters.Length;
    [JsonIgnore] public int End => all[this].Encounters[^1].Number;

    /// <summary>The notice that offers a reward for its end; null where nobody does.</summary>
    [JsonIgnore] public int? Bounty => (int)ExpeditionsHelper.GetBountyID((EncounterID)End) is var notice && Knows(notice) ? notice : null;

    public static bool Knows(int encounter) => points.ContainsKey(encounter);
    public static int PointsOf(int encounter) => points[encounter];
    public static Story Of(EncounterID encounter) => Of((int)encounter);

    public static Story Of(int encounter) =>
        new((int)Enum.Parse<EncounterCycleID>(ExpeditionStories.All.First(story => story.Encounters.Any(each => each.Number == encounter)).Name));

    /// <summary>What comes after so many of its encounters; null once it has been told as often as it may be.</summary>
    public int? After(int steps) => all[this].Limit >= 0 && steps / Length >= all[this].Limit ? null : all[this].Encounters[steps % Length].Number;
}
