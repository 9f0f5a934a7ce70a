/*
 * Show fills the kettle's tab from the model: the wished item, the board's text and the progress
 * bar. OnUpdate only animates, swinging the picture and starting the bounce, and reads nothing of
 * the model. The description belongs to WitchScreen, which later reads its TextID back to choose
 * what the witch says.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What the witch wants today, and how far her next scroll is. The kettle's slot takes the items by itself.</summary>
public sealed class WitchKettle : Component
{
    const int Cooking = 1, Percent = 100;
    const float SwingDegrees = 4, SwingSpeed = 1.6f;

    [Bound] Image wantedItem = null!;
    [Bound] ProgressBar completionBar = null!;
    [Bound] BounceAnimation bounceAnimation = null!;

    double nextBounce;

    /// <summary>Seconds between two bounces of the arrow.</summary>
    public float BounceAnimationDelay { get; set; }

    public void Show(GameModel model, LocaText description)
    {
        var witch = model.MagicShop;
        bool takesAnything = model.Tavern.IsWitchEventAvailable;
        ShowWish(takesAnything, witch.TodayItemType);
        // The first case that fits wins, so the tavern's event hides a cooking scroll, and cooking
        // is told even when HasAllScrolls is true. WitchSoundHelper matches these same IDs; one
        // renamed only here would fall through to a greeting.
        var (textID, progress) = takesAnything ? ("witch_no_more_scrolls_event", "")
            : witch.Status == Cooking ? ("witch_cooking", TimeOfCompletion(model))
            : witch.HasAllScrolls ? ("witch_no_more_scrolls", "")
            : ("witch_gathering_items", witch.Completion.ToNumberStringOptionalDecimals().MakeYellow());
        string wish = witch.TodayItemType.IsEquippable() ? LocaProvider.Localize(ItemLocaHelper.GetItemTypeTextID(witch.TodayItemType, singular: false)) : "";
        description.SetValues(wish.MakeYellow(), progress);
        description.TextID = textID;
        completionBar.Object.Active = !witch.HasAllScrolls;
        completionBar.NormalizedValue = witch.Completion / Percent;
    }

    protected override void OnUpdate()
    {
        // The sine swings between -4 and 4 degrees, and at a speed of 1.6 one full swing takes
        // about 3.9 seconds.
        wantedItem.Rect.LocalAngles = new(0, 0, SwingDegrees * (float)Math.Sin(Time.Real * SwingSpeed));
        if (Time.Real < nextBounce || bounceAnimation.IsPlaying) return;
        // The delay counts from the start of a bounce; an animation that outlasts it holds the
        // next one back until it ends.
        nextBounce = Time.Real + BounceAnimationDelay;
        bounceAnimation.Play();
    }

    static string TimeOfCompletion(GameModel model) =>
        TimeLocaHelper.LocalizeListTime(Server.UnixTimeStampToDateTime((long)(model.MagicShop.CookingCompletDate + model.Server.ServerTimeDelta)));

    void ShowWish(bool takesAnything, ItemType type)
    {
        const int ExamplePicture = 2, ExampleColor = 1;
        wantedItem.Object.Active = takesAnything || type.IsEquippable();
        if (takesAnything) wantedItem.Sprite = IconProvider.EquipmentIcon;
        else if (type.IsEquippable()) ItemSprites.LoadItem(wantedItem, new ItemIdentifier(type, ExamplePicture, ExampleColor, Class.Warrior));
    }
}
