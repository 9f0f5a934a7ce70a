namespace KestroGames.Content;

/// <summary>Where and when a pet's egg can be found on the road. The practice world's rule and the hint that the player reads both come from here.</summary>
/// <param name="Pet">From 1.</param>
/// <param name="Place">Of a quest or an expedition, from 1.</param>
/// <param name="AtNight">None for a pet that is about at any hour.</param>
/// <param name="Odds">One won adventure in so many finds it.</param>
public sealed record PetHaunt(int Pet, int Place, bool? AtNight, DayOfWeek? Weekday, int Odds)
{
    /// <summary>Places within an element, from 0.</summary>
    public const int FirstRare = 14, FirstEpic = 18;

    /// <summary>The one pet that is found in the toilet instead, from this aura on.</summary>
    public const int ToiletPet = 98, ToiletAura = 49;

    /// <summary>A language that has this text has all that hints are made of.</summary>
    public const string UsualHint = "pet_haunt_common";

    const int PerElement = 20, Dawn = 6, Dusk = 18, Week = 7;

    static readonly string[] Elements = ["shadow", "light", "earth", "fire", "water"];

    /// <summary>All but the first of each element, which lie in the nest, and the toilet's.</summary>
    public static IReadOnlyList<PetHaunt> All { get; } =
        [.. Enumerable.Range(1, Elements.Length * PerElement).Where(pet => pet % PerElement != 1 && pet != ToiletPet).Select(Of)];

    /// <param name="time">In UTC.</param>
    public bool IsAbout(int place, DateTime time) =>
        place == Place && (AtNight == null || AtNight == (time.Hour is < Dawn or >= Dusk)) && (Weekday == null || Weekday == time.DayOfWeek);

    /// <summary>The hundred hints, by text ID, put together from other texts of a language.</summary>
    public static IEnumerable<(string ID, string Text)> Hints(Func<string, string> text) =>
        from pet in Enumerable.Range(1, Elements.Length * PerElement)
        let id = $"pet_requirements_{Elements[(pet - 1) / PerElement]}_{(pet - 1) % PerElement + 1:00}{(pet == ToiletPet ? "_new" : "")}"
        select (id, pet == ToiletPet
            ? text("pet_haunt_toilet").Replace("%1", $"{ToiletAura}")
            : All.FirstOrDefault(haunt => haunt.Pet == pet)?.Hint(text) ?? text("pet_haunt_nest"));

    static PetHaunt Of(int pet)
    {
        var (element, number) = Math.DivRem(pet - 1, PerElement);
        // Each place has one pet of every element.
        int place = AdventurePlaces.All[(number * 7 + element * 4) % AdventurePlaces.All.Count];
        bool atNight = (number + element) % 2 == 0;
        return number switch
        {
            >= FirstEpic => new(pet, place, atNight, (DayOfWeek)((element * 2 + number) % Week), 16),
            >= FirstRare => new(pet, place, atNight, null, 8),
            _ => new(pet, place, null, null, 4),
        };
    }

    string Hint(Func<string, string> text)
    {
        string hours = AtNight == true ? text("pet_haunt_night") : text("pet_haunt_day");
        return text(Weekday != null ? "pet_haunt_epic" : AtNight != null ? "pet_haunt_rare" : UsualHint)
            .Replace("%1", text($"location_{Place}"))
            .Replace("%2", hours.Replace("%1", $"{Dawn}").Replace("%2", $"{Dusk}"))
            .Replace("%3", Weekday == null ? "" : text($"pet_haunt_weekday_{(int)Weekday}"));
    }
}
