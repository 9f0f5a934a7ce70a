namespace KestroGames.Varnquist.View.Components;

/// <summary>A kind of chest of the siege. Its pictures and its table must be loaded.</summary>
/// <param name="Type">What the table of contents calls it.</param>
/// <param name="NameID">Its description has the same ID, with "_text".</param>
/// <param name="Count">How many the player has.</param>
public sealed record WbChest(string Type, string NameID, Func<WorldBoss, long> Count, Func<WbChestSprites, (Sprite?, Sprite?)> Pick)
{
    const int GuaranteedSlot = 1, FurtherSlot = 2;

    public static WbChest Fight { get; } =
        new(WbChestConfig.ChestFight, "wb_fight_chest", boss => boss.ChestsFight, set => (set.FightChestClosed, set.FightChestOpen));

    /// <summary>In the order in which they open.</summary>
    public static IReadOnlyList<WbChest> OfBosses { get; } =
    [
        new(WbChestConfig.ChestParticipation, "wb_participation_chest", boss => boss.ChestsBossParticipation,
            set => (set.ParticipationChestClosed, set.ParticipationChestOpen)),
        new(WbChestConfig.ChestLastHit, "wb_killer_chest", boss => boss.ChestsBossLastHit, set => (set.LastHitChestClosed, set.LastHitChestOpen)),
        new(WbChestConfig.ChestMostDamage, "wb_most_damage_chest", boss => boss.ChestsBossMostDamage,
            set => (set.MostDamageChestClosed, set.MostDamageChestOpen)),
    ];

    public (Sprite? Closed, Sprite? Open) Sprites => Pick(ContentManager.GetContent<WbChestSprites>(ContentIdentifierHelper.GetWorldBossChestSprites())!);

    /// <summary>Names and describes it, and shows what surely and what perhaps lies in it.</summary>
    public void SetupChestToolTip(ToolTip toolTip) => WbTexts.Fill(toolTip, LocaProvider.Localize(NameID), () =>
        $"{LocaProvider.Localize($"{NameID}_text")}\n\n<line-height=160%>"
        + LocaProvider.Localize("wb_chest_content", Icons(GuaranteedSlot).FirstOrDefault(""), string.Join(' ', Icons(FurtherSlot))));

    IEnumerable<string> Icons(int lootSlot) => ContentManager.GetContent<WbChestConfig>(WbChestConfig.ContentIdentifier)!.Data
        .Where(row => row.ChestType == Type && row.LootSlot == lootSlot).Select(row => row.RewardType).Distinct().Select(RewardHelper.GetTextIcon);
}
