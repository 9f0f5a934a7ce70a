/*
 * Turns the dungeon's state into the request that a left or right choice stands for. Both getters
 * go through the two ChoicesOf overloads: the first looks at the status, the second at the current
 * step. FinishRoomInteraction does not use them and sends at most one request through the room
 * screen.
 */
using static KestroGames.Varnquist.DungeonModel.DungeonStep;
using static KestroGames.Varnquist.Network.Requests.DungeonInteractionType;

namespace KestroGames.Varnquist.View.Components;

/// <summary>What the left and the right choice mean at each step of a room.</summary>
public static class DotInteractions
{
    public static DungeonInteractionType GetLeftInteraction(GameModel model) => ChoicesOf(model.Dungeons).Left;
    public static DungeonInteractionType GetRightInteraction(GameModel model) => ChoicesOf(model.Dungeons).Right;

    /// <summary>For a player who walks away: sends what the room would have sent without asking him.</summary>
    public static void FinishRoomInteraction(GameModel gameModel, DungeonRoomScreen roomScreen)
    {
        var dungeons = gameModel.Dungeons;
        // The first step counts as None here, so a room still at its opening step sends nothing
        // unless it is over.
        var laterStep = dungeons.CurrentStep > 0 ? dungeons.CurrentStepType() : DungeonStep.None;
        bool isOver = dungeons.Status is DungeonStatus.RoomCompleted or DungeonStatus.DungeonCompleted
            || (dungeons.Status == DungeonStatus.Dead && roomScreen.CurrentRoom is { DeathHandled: false });
        if (isOver || laterStep is Empty or (>= LootGold and <= LootHourglasses and not LootGemOfFate)) roomScreen.SendProceed();
        else if (laterStep == LootItem) roomScreen.SendItemCollect();
    }

    /// <summary>
    /// Outside a step, and with no completed room, both sides are the enum's default value.
    /// </summary>
    static (DungeonInteractionType Left, DungeonInteractionType Right) ChoicesOf(Dungeons dungeons) =>
        dungeons.Status == DungeonStatus.RoomCompleted ? (Proceed, Proceed)
        : dungeons.IsStep ? ChoicesOf(dungeons.CurrentStepType())
        : default;

    /// <summary>
    /// The first match wins, so named steps stand before the broader tests: Special_DebuffMerchant
    /// gives Proceed on the left, and a foe that only HasMonster catches gives SpecialUse and
    /// MonsterFlee.
    /// </summary>
    static (DungeonInteractionType Left, DungeonInteractionType Right) ChoicesOf(DungeonStep step) => step switch
    {
        DungeonStep.Monster or MonsterWeak or MonsterStrong => (MonsterFight, MonsterFlee),
        MiniBoss or Boss => (MonsterFight, MonsterFight),
        Trap => (TrapActivate, TrapActivate),
        Container => (ContainerOpen, ContainerIgnore),
        Special_Rocks or Special_Lava or Special_Water or Special_Wood or Special_Souls or Special_Arcane => (SpecialUse, SpecialUse),
        Special_DebuffMerchant => (Proceed, SpecialIgnore),
        _ when DotTools.HasMonster(step) => (SpecialUse, MonsterFlee),
        _ when step.IsSpecialRoom() || step == Special => (SpecialUse, SpecialIgnore),
        LootItem or LootGold => (ItemCollect, ItemIgnore),
        LootLuckyCoins or (>= ChangeHealth and <= LootHourglasses) => (ItemCollect, Proceed),
        _ => (Proceed, Proceed),
    };
}
