using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.Stage;

/// <summary>
/// Looks whether a hero, an item or a potion goes that nobody gave away. Given away is only what was seen around the button, in the narrowest frame
/// that shows anything of the kind: the slot, the menu or the dialog. It counts for what the click itself has sent, until all answers are there.
/// </summary>
sealed class Losses(PlayedClient client)
{
    readonly HashSet<object> meant = [];
    HashSet<object> clicked = [];
    IReadOnlyList<Belonging> belongings = Belongings(client);

    /// <summary>The player is about to press something, or a key if it is null.</summary>
    public void Heed(SceneObject? target)
    {
        target ??= (ScreenManager.Instance?.CurrentDialog ?? ScreenManager.Instance?.CurrentScreen)?.Object;
        for (; target != null; target = target.Rect.Parent?.Object)
        {
            clicked = Looks(target);
            if (belongings.Any(each => IsAmong(clicked, each))) return;
        }
    }

    /// <summary>The last click has sent a command.</summary>
    public void Mean() => meant.UnionWith(clicked);

    /// <summary>What has gone since the last time.</summary>
    /// <param name="isAtRest">Whether no answer is under way.</param>
    public IEnumerable<string> Find(bool isAtRest)
    {
        var former = belongings;
        belongings = Belongings(client);
        var left = belongings.CountBy(each => (each.Owner, each.Kind)).ToDictionary();
        var owners = belongings.Select(each => each.Owner).ToHashSet();
        string[] lost =
        [
            .. from same in former.GroupBy(each => (each.Owner, each.Kind))
               where same.Count() > left.GetValueOrDefault(same.Key)
               let gone = same.First()
               where (gone.Name != "" || owners.Contains(gone.Owner)) && gone.Until > UnixTimestamp.UtcSeconds
               where !IsAmong(clicked, gone) && !IsAmong(meant, gone)
               select $"nobody gave away what {gone.Owner} had: {gone.Kind} {gone.Name}",
        ];
        clicked = [];
        if (isAtRest) meant.Clear();
        return lost;
    }

    /// <summary>With the heroes that this device knows.</summary>
    static IReadOnlyList<Belonging> Belongings(PlayedClient client) =>
    [
        .. client.World.Control.Belongings,
        .. from key in Preferences.Keys
           where key.HasPrefix(PlayerPrefConstants.PLAYER_NAME)
           select new Belonging("the device", $"hero {key}", Preferences.GetText(key)),
    ];

    /// <summary>All texts and pictures.</summary>
    static HashSet<object> Looks(SceneObject shown) =>
    [
        .. shown.GetAllBelow<RichText>().Select(text => text.PlainText),
        .. shown.GetAllBelow<Image>().Select(image => image.Sprite).OfType<Sprite>(),
    ];

    static bool IsAmong(HashSet<object> looks, Belonging thing) =>
        thing.Name == "" ? looks.Contains(ItemSprites.GetSpriteFromCache(thing.Picture)) : looks.OfType<string>().Any(text => text.Contains(thing.Name));
}
