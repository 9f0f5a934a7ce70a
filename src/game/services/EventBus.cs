/*
 * Connects senders and listeners that need not know each other. Listeners subscribe to an event on
 * Instance; senders call the matching On method, since C# lets only the declaring class raise an
 * event. That method gives Main.GuardEach the event's delegate, which is null while nobody
 * listens, and a lambda that passes the arguments to one subscriber. The bus stores no past
 * happenings, so a late subscriber learns nothing of earlier ones. It does hold its subscribers,
 * which stay reachable until they unsubscribe or Forget replaces the bus.
 */
namespace KestroGames.Varnquist.Services;

/// <summary>Happenings that concern the whole program and belong to no single model part.</summary>
public sealed class EventBus
{
    /// <summary>The one bus. Whoever belongs to a scene leaves it with the scene.</summary>
    public static EventBus Instance { get; private set; } = new();

    /// <summary>
    /// The item may be null, so subscribers must check it before use; the area and slot number come
    /// along in either case.
    /// </summary>
    public event Action<Item?, DragDropArea, int>? OnHoveredItemChangedEvent;
    public void OnHoveredItemChanged(Item? item, DragDropArea origin, int slotNumber) =>
        Main.GuardEach(OnHoveredItemChangedEvent, subscriber => subscriber(item, origin, slotNumber));

    public event Action<ItemEvaluationContext>? OnItemEvaluationContextChangeEvent;
    public void OnItemEvaluationContextChanged(ItemEvaluationContext newContext) =>
        Main.GuardEach(OnItemEvaluationContextChangeEvent, subscriber => subscriber(newContext));

    /// <summary>
    /// Carries the backpack slot and not the gem, so a subscriber has to look the item up itself.
    /// </summary>
    public event Action<int>? OnGemFoundEvent;
    public void OnGemFound(int gemBackpackSlot) => Main.GuardEach(OnGemFoundEvent, subscriber => subscriber(gemBackpackSlot));

    public event Action<Unlock>? OnUnlockFoundInGemMineEvent;
    public void OnUnlockFoundInGemMine(Unlock unlock) => Main.GuardEach(OnUnlockFoundInGemMineEvent, subscriber => subscriber(unlock));

    public event Action<Item>? OnItemStartDragEvent;
    public void OnItemStartDrag(Item item) => Main.GuardEach(OnItemStartDragEvent, subscriber => subscriber(item));

    public event Action<Item, DragDropArea>? OnItemDroppedEvent;
    public void OnItemDropped(Item item, DragDropArea area) => Main.GuardEach(OnItemDroppedEvent, subscriber => subscriber(item, area));

    /// <summary>
    /// Has a player in its signature, unlike OnPostLogoutEvent, so work that needs the one logging
    /// out belongs here.
    /// </summary>
    public event Action<Player>? OnPreLogoutEvent;
    public void OnPreLogout(Player player) => Main.GuardEach(OnPreLogoutEvent, subscriber => subscriber(player));

    /// <summary>Nobody after a logout.</summary>
    public event Action<Player?>? OnPlayerSwitchedEvent;
    public void OnPlayerSwitched(Player? player) => Main.GuardEach(OnPlayerSwitchedEvent, subscriber => subscriber(player));

    /// <summary>
    /// Passes no player; listeners that only need this event can use SubscribeToPostLogout below.
    /// </summary>
    public event Action? OnPostLogoutEvent;
    public void OnPostLogout() => Main.GuardEach(OnPostLogoutEvent, subscriber => subscriber());

    public event Action<string, string, string>? OnWhisperMessageEvent;
    public void OnWhisperMessage(string timestamp, string player, string message) =>
        Main.GuardEach(OnWhisperMessageEvent, subscriber => subscriber(timestamp, player, message));

    /// <summary>
    /// The flag comes first and tells an initial load from later messages; the number counts the
    /// new messages, not the whole chat.
    /// </summary>
    public event Action<bool, int>? OnChatMessagesReceivedEvent;
    public void OnChatMessagesReceived(bool isInitial, int newMessageCount) =>
        Main.GuardEach(OnChatMessagesReceivedEvent, subscriber => subscriber(isInitial, newMessageCount));

    /// <summary>
    /// One event serves both ends of loading: true for the start, false for the end. A subscriber
    /// that ignores the flag would treat the end as another start.
    /// </summary>
    public event Action<bool, string>? OnIsLoadingEvent;
    public void OnIsLoading(bool start, string additionalInfoText) => Main.GuardEach(OnIsLoadingEvent, subscriber => subscriber(start, additionalInfoText));

    public event Action<CompanionType>? OnCompanionChangedEvent;
    public void OnCompanionChanged(CompanionType companion) => Main.GuardEach(OnCompanionChangedEvent, subscriber => subscriber(companion));

    /// <summary>
    /// Has the same signature as OnCompanionChangedEvent but is raised separately: neither method
    /// triggers the other, so a listener interested in both must subscribe twice.
    /// </summary>
    public event Action<CompanionType>? OnInventoryDisplayChangedEvent;
    public void OnInventoryDisplayChanged(CompanionType companionType) =>
        Main.GuardEach(OnInventoryDisplayChangedEvent, subscriber => subscriber(companionType));

    public event Action<Pet>? OnPetChangedEvent;
    public void OnPetChanged(Pet pet) => Main.GuardEach(OnPetChangedEvent, subscriber => subscriber(pet));

    public event Action? OnPlayerLevelUpEvent;
    public void OnPlayerLevelUp() => Main.GuardEach(OnPlayerLevelUpEvent, subscriber => subscriber());

    public event Action<long, int>? OnSetShellGamerBetEvent;
    public void OnSetShellGamerBet(long gold, int mushrooms) => Main.GuardEach(OnSetShellGamerBetEvent, subscriber => subscriber(gold, mushrooms));

    public event Action<int>? OnAchievementUnlockedEvent;
    public void OnAchievementUnlocked(int achievement) => Main.GuardEach(OnAchievementUnlockedEvent, subscriber => subscriber(achievement));

    /// <summary>
    /// Names the unlocks concerned, and every subscriber gets the same array, so none should modify
    /// it. Raising this does not raise OnFeatureUnlocksChangedEvent; a sender that wants both calls
    /// both.
    /// </summary>
    public event Action<Unlock[]>? OnNewFeatureUnlockedEvent;
    public void OnNewFeatureUnlocked(Unlock[] unlocks) => Main.GuardEach(OnNewFeatureUnlockedEvent, subscriber => subscriber(unlocks));

    /// <summary>
    /// Says only that something changed, so subscribers must read the current unlocks themselves.
    /// </summary>
    public event Action? OnFeatureUnlocksChangedEvent;
    public void OnFeatureUnlocksChanged() => Main.GuardEach(OnFeatureUnlocksChangedEvent, subscriber => subscriber());

    /// <summary>
    /// The answer may be null, so an error handler cannot rely on having one to read.
    /// </summary>
    public event Action<WebAnswer?>? OnRequestErrorEvent;
    public void OnRequestError(WebAnswer? answer) => Main.GuardEach(OnRequestErrorEvent, subscriber => subscriber(answer));

    public event Action<long>? NewSystemMessageEvent;
    public void OnNewSystemMessage(long id) => Main.GuardEach(NewSystemMessageEvent, subscriber => subscriber(id));

    /// <summary>
    /// Raised by OnSetWorld; here the names of event and method differ more than in the pairs
    /// above.
    /// </summary>
    public event Action<string>? WorldSetEvent;
    public void OnSetWorld(string server) => Main.GuardEach(WorldSetEvent, subscriber => subscriber(server));

    /// <summary>
    /// Both arrays have the same type, so only their order tells them apart: buffs first, then
    /// debuffs.
    /// </summary>
    public event Action<DungeonBuffType[], DungeonBuffType[]>? HighlightUsedBuffsEvent;
    public void OnHighlightUsedBuffs(DungeonBuffType[] usedBuffs, DungeonBuffType[] usedDebuffs) =>
        Main.GuardEach(HighlightUsedBuffsEvent, subscriber => subscriber(usedBuffs, usedDebuffs));

    public event Action<string>? PaymentSuccess;
    public void OnPaymentSuccess(string itemNameKey) => Main.GuardEach(PaymentSuccess, subscriber => subscriber(itemNameKey));

    /// <summary>
    /// Two flags and two texts stand side by side, so swapped arguments would compile unnoticed:
    /// show a dialog, cancelled by the user, then title and text.
    /// </summary>
    public event Action<bool, bool, string, string>? PaymentFailure;
    public void OnPaymentFailure(bool showErrorDialog, bool cancelledByUser, string dialogTitle, string dialogText) =>
        Main.GuardEach(PaymentFailure, subscriber => subscriber(showErrorDialog, cancelledByUser, dialogTitle, dialogText));

    public event Action? RefundDoneEvent;
    public void OnRefundDone() => Main.GuardEach(RefundDoneEvent, subscriber => subscriber());

    /// <summary>
    /// Its raising method is OnAdPayoutEvent, which despite its ending is no event and cannot be
    /// subscribed to.
    /// </summary>
    public event Action? AdPayoutEvent;
    public void OnAdPayoutEvent() => Main.GuardEach(AdPayoutEvent, subscriber => subscriber());

    public event Action? OfferwallSuccess;
    public void OnOfferwallSuccess() => Main.GuardEach(OfferwallSuccess, subscriber => subscriber());

    /// <summary>
    /// Removal needs a delegate equal to the one added, with the same method and target; a lambda
    /// written anew at the unsubscribing call would generally remove nothing. An action added twice
    /// runs twice and must be removed twice.
    /// </summary>
    public void SubscribeToFeatureUnlocks(Action action) => OnFeatureUnlocksChangedEvent += action;
    public void UnsubscribeFromFeatureUnlocks(Action action) => OnFeatureUnlocksChangedEvent -= action;
    public void SubscribeToPostLogout(Action action) => OnPostLogoutEvent += action;
    public void UnsubscribeFromPostLogout(Action action) => OnPostLogoutEvent -= action;

    /// <summary>
    /// Drops all subscriptions at once by starting an empty bus. Whoever kept a reference to the
    /// old one still talks to the old subscribers, so Instance should be read anew for each use.
    /// </summary>
    public static void Forget() => Instance = new();
}
