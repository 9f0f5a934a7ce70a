/*
 * Runs the login calendar: it gives each door its reward and state, lights the one that can be
 * opened and sends the claim. Setup must come first, as it stores the model; after that
 * FollowCalendar redraws only when bonus or claimability differ from what was last shown. A claim
 * goes from the button to OnClaimed, which redraws the doors, then floats the reward up and lets
 * the rays fade. One set of rays and stars is shared and hung on the current door.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The login calendar: a door for each day, of which the next can be opened once a day.</summary>
public sealed class DailyLoginPanel : Component
{
    const string RewardMessage = "calenderreward";
    const double RaysFade = 0.75;
    const float FloatSpeed = 10, FloatFade = 2;

    [Bound] List<DailyLoginEntry> entries = [];
    [Bound] Image rays = null!;
    [Bound] Sparkles stars = null!;
    [Bound] SceneObject inventoryFullLabel = null!;
    [Bound] KestroButton claimButton = null!;
    [Bound] LocaText claimText = null!;

    GameModel model = null!;
    DailyLoginEntry? currentEntry;
    Tween? raysFading;
    (int Bonus, bool CanClaim) shown;

    (int Bonus, bool CanClaim) Calendar => (model.DailyLogin.Bonus, model.DailyLogin.CanClaimBonus);

    public void Setup(GameModel gameModel, DailyLoginSprites sprites)
    {
        model = gameModel;
        foreach (var (i, entry) in entries.Index())
            entry.Setup(i + 1, sprites, DailyTasksHelper.CheckDailyLoginReward(model, model.DailyLogin.RewardInfo.ElementAtOrDefault(i)));
        OnCalendarChanged();
    }

    /// <summary>Leaves a door that is just being opened alone.</summary>
    public void FollowCalendar()
    {
        // Before Setup there is no model to compare with. OnClaimed updates shown itself, so a
        // call after it finds no difference and does not cut the claim animation short.
        if (model != null && shown != Calendar) OnCalendarChanged();
    }

    public void OnClaimClicked()
    {
        if (shown.CanClaim) claimButton.Send(new PlayerOpenCalenderRequest(), OnClaimed);
    }

    void OnCalendarChanged()
    {
        var (bonus, canClaim) = shown = Calendar;
        foreach (var (i, entry) in entries.Index())
        {
            // Bonus is the index of the next door. At 3 with a claim open, doors 0 to 2 are
            // Claimed, 3 is Claimable and the rest NotClaimed; at 3 without one, door 2 is
            // LastClaimed and 3 is NotClaimed.
            entry.State = i == bonus && canClaim ? DailyLoginEntryState.Claimable
                : i >= bonus ? DailyLoginEntryState.NotClaimed
                : i + 1 == bonus && !canClaim ? DailyLoginEntryState.LastClaimed
                : DailyLoginEntryState.Claimed;
        }
        currentEntry = canClaim ? entries.ElementAtOrDefault(bonus) : null;
        Highlight(currentEntry);
        // Only potions need an inventory slot. With none free, the label takes the place of the
        // claim button.
        bool needsRoom = currentEntry != null && DailyTasksHelper.IsRewardPotion(currentEntry.Reward.Type)
            && model.Players.Own.OwnInventory.FreeStorageSlots == 0;
        inventoryFullLabel.Active = needsRoom;
        claimButton.Object.Active = !needsRoom;
        claimButton.Interactable = canClaim && !needsRoom;
        claimText.TextID = canClaim ? "calendar_claim" : "calendar_claimed";
    }

    void Highlight(DailyLoginEntry? door)
    {
        // A fade still running from the last claim would pull the alpha down again after it is set
        // to 1 below.
        raysFading?.Kill();
        rays.Object.Active = stars.Object.Active = door != null;
        if (door == null) return;
        rays.SetAlpha(1);
        foreach (var light in (RectTransform[])[rays.Rect, stars.Rect])
        {
            light.SetParent(door.Rect, keepWorldPosition: false);
            light.AnchoredPosition = Vector2.Zero;
        }
        // First among the door's children, so that the door's own pictures are drawn over the
        // rays.
        rays.Rect.SetAsFirst();
    }

    void OnClaimed(Response? response)
    {
        if (response is not { Success: true } || !response.HasMessage(RewardMessage)) return;
        OnCalendarChanged();
        SoundPlayer.LoadAndPlay("sounds/misc/jingle", singleInstance: true);
        if (new Fields(response.Raw(RewardMessage).Split('/')) is not { Count: >= 2 } reward) return;
        // Bonus was refreshed just above, so the door just opened lies one before it. At Bonus 0
        // the index is -1 and finds nothing: the text then rises from the centre and the first
        // door plays the animation.
        var opened = entries.ElementAtOrDefault(shown.Bonus - 1);
        var door = opened ?? entries[0];
        string? text = DailyTasksHelper.GetClaimedText(model, (DailyLoginRewardType)reward.Number(0), reward.Number(1));
        Float(opened?.Rect ?? FloatingTextManager.Center, text, door);
        door.ShowClaimAnimation();
        // With no further door to claim, the refresh has switched the rays off while they still
        // hang on the opened door; they come on again only to fade out.
        rays.Object.Active = true;
        raysFading = rays.AlphaTo(0, RaysFade).SetEase(Ease.OutSine);
    }

    static void Float(RectTransform from, string? text, DailyLoginEntry door)
    {
        // Without a text, the door's own picture rises instead.
        var floating = text != null ? FloatingTextManager.Create(from, text) : FloatingTextManager.Create(from, door.ContentSprite);
        if (floating != null)
        {
            floating.MoveSpeedFactor = FloatSpeed;
            floating.FadeSpeedFactor = FloatFade;
        }
    }
}
