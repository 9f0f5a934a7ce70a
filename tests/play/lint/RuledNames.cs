/*
 * Builds the list of content that is asked for through naming rules, by calling those rules with a
 * range of inputs. All joins six sequences and drops what they name twice; they are lazy, so each
 * pass over All runs the rules again. Rules with only bool and enum inputs are found by reflection
 * and called with each combination: two bools give four calls, no input gives one. Rules that take
 * plain numbers get them from the tables and ranges written here, so a number outside these is not
 * looked at.
 */
using System.Reflection;
using KestroGames.Engine;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>All content that the game asks for by rule rather than by a written name: every rule with every value.</summary>
static class RuledNames
{
    /// <summary>
    /// Both ends belong to a range, so (0, 262) gives 263 ids.
    /// </summary>
    static readonly (int First, int Last)[] monsters = [(0, 262), (400, 619), (710, 759), (800, 954), (1100, 1259), (1300, 1349), (1400, 1419)];

    /// <summary>
    /// An empty list leaves the place out altogether, while a place without an entry gets the
    /// single number 0 in Places.
    /// </summary>
    static readonly Dictionary<BackgroundType, IEnumerable<int>> places = new()
    {
        [BackgroundType.Default] = [],
        [BackgroundType.Quest] = Numbers(1, 21).Concat(Numbers(51, 87)),
        [BackgroundType.Expeditions] = [],
        [BackgroundType.Sandstorm] = [78],
        [BackgroundType.Pets] = Numbers(0, 4),
        [BackgroundType.Portal] = Numbers(0, 10),
        [BackgroundType.GuildTournament] = Numbers(0, 9),
    };

    public static IEnumerable<ContentIdentifier> All => Single.Concat(Variants).Concat(Places).Concat(Monsters).Concat(Items).Concat(Weapons).Distinct();

    static IEnumerable<ContentIdentifier> Single => ContentNames.ByType.Keys.Select(ContentIdentifierHelper.GetIdentifier);

    /// <summary>Every public rule whose inputs can be counted.</summary>
    static IEnumerable<ContentIdentifier> Variants =>
        from rule in typeof(ContentIdentifierHelper).GetMethods(BindingFlags.Static | BindingFlags.Public)
        where rule.ReturnType == typeof(ContentIdentifier) && rule.GetParameters().All(input => Values(input.ParameterType) != null)
        from inputs in rule.GetParameters().Aggregate<ParameterInfo, IEnumerable<object[]>>([[]], (rows, input) => rows.SelectMany(row => Values(input.ParameterType)!.Select(value => (object[])[.. row, value])))
        select (ContentIdentifier)rule.Invoke(null, inputs)!;

    /// <summary>
    /// Null means that the inputs can't be counted, and Variants skips a rule with even one such
    /// parameter. Distinct drops the repeats that come from enum names sharing a value.
    /// </summary>
    static IEnumerable<object>? Values(Type type) =>
        type == typeof(bool) ? [false, true]
        : type.IsEnum ? Enum.GetValues(type).Cast<object>().Where(value => value.ToString() != "None").Distinct()
        : null;

    static IEnumerable<ContentIdentifier> Places =>
        from place in Enum.GetValues<BackgroundType>().Distinct()
        from number in places.GetValueOrDefault(place, [0])
        select ContentIdentifierHelper.GetIdentifier(place, number);

    /// <summary>
    /// Each id is put to both rules. Identifiers with an empty bundle are dropped, so a range may
    /// hold ids for which a rule has no content.
    /// </summary>
    static IEnumerable<ContentIdentifier> Monsters =>
        monsters.SelectMany(range => Numbers(range.First, range.Last)).SelectMany(id => (ContentIdentifier[])[MonsterSprites.GetIdentifier(id), MonsterBackgroundSprites.GetIdentifier(id)])
            .Where(identifier => identifier.AssetBundle != "");

    static IEnumerable<ContentIdentifier> Items =>
        from type in (ItemType[])[.. Numbers((int)ItemType.Weapon, 10).Select(type => (ItemType)type), ItemType.Key, ItemType.Egg]
        from owner in (Class[])[Class.Warrior, Class.Mage, Class.Scout]
        select ItemSprites.GetIdentifier(new ItemIdentifier(type, 1, 0, owner));

    static IEnumerable<ContentIdentifier> Weapons =>
        from owner in (Class[])[Class.Warrior, Class.Mage, Class.Scout, Class.Druid]
        from picture in Numbers(-12, 120)
        from mode in Enum.GetValues<WeaponMode>().Except([WeaponMode.None])
        let path = WeaponSounds.GetName(ItemType.Weapon, owner, picture, mode, owner)
        select new ContentIdentifier(typeof(AudioClip), ContentIdentifierHelper.AsAssetBundle(path), ContentIdentifierHelper.AsAssetName(path));

    /// <summary>
    /// Last is included: Numbers(51, 87) gives 37 numbers.
    /// </summary>
    static IEnumerable<int> Numbers(int first, int last) => Enumerable.Range(first, last - first + 1);
}
