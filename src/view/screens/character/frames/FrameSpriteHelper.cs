/*
 * Finds the pictures of portrait frames by the names of their types, and lists which frames a
 * player owns. Pictures arrive through a callback once their content has loaded.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Pictures of portrait frames.</summary>
public static class FrameSpriteHelper
{
    public static void GetFrameSprite(int frameType, Action<Sprite>? onLoaded)
    {
        // The picture is found by the enum name: Gold becomes "gold_frame", so renaming a
        // FrameType value changes which picture is loaded.
        string name = ((FrameType)frameType).ToString().ToLowerInvariant() + "_frame";
        var identifier = new ContentIdentifier(typeof(Sprite), "framesprites/" + name, name);
        ContentManager.LoadContent(identifier, () =>
        {
            // Without a picture the callback is not called, and the caller keeps what it shows.
            if (ContentManager.GetContent<Sprite>(identifier) is { } sprite) onLoaded?.Invoke(sprite);
        });
    }

    /// <summary>The frames that the player owns, in their usual order.</summary>
    public static void GetAvailableFrames(OwnPlayer player, List<Frame> frames)
    {
        // The caller's list is emptied first, so it can be used again.
        frames.Clear();
        foreach (var type in Enum.GetValues<FrameType>())
            if (player.HasFrame(type, out long ownedUntil)) frames.Add(new(type, ownedUntil));
    }
}
