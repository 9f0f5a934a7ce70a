using System.Reflection;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>All content that the game asks for by rule rather than by a written name: every rule with every value.</summary>
static class RuledNames
{
    static readonly (int First, int Last)[] monsters = [(0, 262), (400, 619), (710, 759), (800, 954), (1100, 1259), (1300, 1349), (1400, 1419)];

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

    public static IEnumerable<ContentIdentifier> All =>
        Single.Concat(Variants).Concat(Places).Concat(Faces).Concat(Monsters).Concat(Items).Concat(Weapons).Distinct();

    static IEnumerable<ContentIdentifier> Single =>
        ((Type[])[typeof(GameModel), typeof(ContentIdentifierHelper)]).SelectMany(any => any.Assembly.GetTypes())
            .Where(type => type.IsDefined(typeof(LiesInAttribute))).Select(ContentIdentifierHelper.GetIdentifier);

    static IEnumerable<ContentIdentifier> Variants => typeof(ContentIdentifierHelper).GetMethods().SelectMany(Answers<ContentIdentifier>);

    /// <summary>The IDs that the text builders choose, and those of everything that can be owned.</summary>
    public static IEnumerable<string> Texts
    {
        get
        {
            var builders = typeof(LocaHelper).Assembly.GetTypes()
                .Where(type => type.Namespace == typeof(LocaHelper).Namespace).SelectMany(type => type.GetMethods());
            var resources = typeof(ResourceViewDataLibrary).GetProperties().Select(property => property.GetValue(null)).OfType<ResourceIconViewData>();
            return builders.Where(rule => rule.Name.HasSuffix("ID") || rule.Name.HasSuffix("Key")).SelectMany(Answers<string>)
                .Except(Enum.GetNames<ConditionType>()).Concat(ListedConditions)
                .Concat(resources.SelectMany(data => (string[])[data.NameTextID, data.DescriptionTextID]))
                .Concat(FloatingError.TextIDs).Where(id => id != "").Distinct();
        }
    }

    /// <summary>The lines of the rule sets' check lists. Other conditions are headers, or are never shown, and need no line.</summary>
    static IEnumerable<string> ListedConditions =>
        from rules in typeof(Rulesets).GetFields().Select(rule => rule.GetValue(null)).OfType<Ruleset>()
        from condition in rules.Conditions
        where condition.Type != ConditionType.None
        select ConditionLocaHelper.GetConditionTypeLocaID(condition.Type);

    /// <summary>What a rule says to each choice of its inputs; nothing if they cannot be counted.</summary>
    static IEnumerable<T> Answers<T>(MethodInfo rule)
    {
        var inputs = rule.GetParameters().Select(input => Values(input.ParameterType)).ToArray();
        if (!rule.IsStatic || rule.ReturnType != typeof(T) || rule.IsGenericMethod || inputs.Contains(null)) return [];
        return inputs.Aggregate<IEnumerable<object>?, IEnumerable<object[]>>([[]],
            (rows, values) => rows.SelectMany(row => values!.Select(value => (object[])[.. row, value])))
            .SelectMany(values => Answer<T>(rule, values));
    }

    static IEnumerable<T> Answer<T>(MethodInfo rule, object[] values)
    {
        try
        {
            return [(T)rule.Invoke(null, values)!];
        }
        catch (TargetInvocationException e) when (e.InnerException is ArgumentException)
        {
            // A choice that the rule refuses.
            return [];
        }
    }

    static IEnumerable<object>? Values(Type type) =>
        type == typeof(bool) ? [false, true]
        : type.IsEnum ? Enum.GetValues(type).Cast<object>().Where(value => value.ToString() != "None").Distinct()
        : null;

    /// <summary>With what moves before them, where that lies in the same bundle.</summary>
    static IEnumerable<ContentIdentifier> Places =>
        from place in Enum.GetValues<BackgroundType>().Distinct()
        from number in places.GetValueOrDefault(place, [0])
        let background = ContentIdentifierHelper.GetIdentifier(place, number)
        from name in BgOverlayProvider.HasBundledOverlay(background)
            ? (ContentIdentifier[])[background, BgOverlayProvider.GetOverlayIdentifier(background)]
            : [background]
        select name;

    static IEnumerable<ContentIdentifier> Faces =>
        from race in Enum.GetValues<Race>().Except([Race.None])
        from gender in (Gender[])[Gender.Male, Gender.Female]
        let name = $"{race}{gender}Sprites"
        select new ContentIdentifier(typeof(PortraitSprites), $"portraits/{gender}/{name}".ToLowerInvariant(), name);

    static IEnumerable<ContentIdentifier> Monsters =>
        monsters.SelectMany(range => Numbers(range.First, range.Last)).SelectMany(id =>
            (ContentIdentifier[])[MonsterSprites.GetIdentifier(id), MonsterSprites.GetIdentifier(id, dot: true), MonsterBackgroundSprites.GetIdentifier(id)])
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

    static IEnumerable<int> Numbers(int first, int last) => Enumerable.Range(first, last - first + 1);
}
