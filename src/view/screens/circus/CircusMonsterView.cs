/*
 * Draws the monster and the effect of the chosen levels in two independent steps, ShowMonster and
 * ShowLevels. The level tooltips keep the numbers of the last call, so ShowLevels must run again
 * whenever a level changes.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Who stands in the ring, and what the day's choices have done to him.</summary>
public sealed class CircusMonsterView : Component
{
    [Bound] Image monsterImage = null!;
    [Bound] KestroText monsterNameText = null!;
    [Bound] Image monsterElementalImage = null!;
    [Bound] KestroText monsterReinforcementText = null!;
    [Bound] ToolTip monsterReinforcementTooltip = null!;
    [Bound] KestroText increasedRewardText = null!;
    [Bound] ToolTip increasedRewardToolTip = null!;

    public void ShowMonster(CircusCurrentEnemyData monster)
    {
        int face = Math.Abs(monster.FaceId);
        // A sprite that isn't loaded yet leaves the previous picture standing instead of an empty
        // one, until Load has brought the right one.
        monsterImage.Sprite = ContentManager.GetContent<Sprite>(MonsterSprites.GetIdentifier(face)) ?? monsterImage.Sprite;
        MonsterSprites.Load(monsterImage, face);
        string name = LocaProvider.Localize(QuestLocaHelper.MonsterTextID(face), LocaSettings.FirstPart);
        monsterNameText.Text = LocaProvider.Localize("own_fort_attack_unit_label", $"{CharacterLocaHelper.GetClassTextIcon(monster.Class)} {name}",
            monster.Level.ToNumberString());
        monsterElementalImage.Object.Active = monster.Element != ElementalType.None;
        ContentManager.GetContent<ElementalSprites>(ElementalSprites.GetContentIdentifier())?.SetElementalIcon(monsterElementalImage, monster.Element);
        monsterElementalImage.Get<ToolTip>()!.GetText = () => DungeonLocaHelper.GetMonsterElementalTooltip(monster.Element);
    }

    /// <summary>
    /// A monster level of 3 gives 15, and a loot level of 2 gives 50 percent. A loot level of -1
    /// gives -25 and the tooltip for decreased rewards, while levels beyond 4 in either direction
    /// count as 0, which takes the tooltip for increased ones.
    /// </summary>
    public void ShowLevels(int monsterMultiplierLevel, int lootLevel)
    {
        int reinforcement = CircusHelper.GetMonsterMultiplierLevelValue(monsterMultiplierLevel);
        int loot = CircusHelper.GetLootLevelValue(lootLevel);
        monsterReinforcementText.Text = CircusHelper.Signed(reinforcement);
        monsterReinforcementTooltip.GetValues = () => [reinforcement.ToNumberString()];
        increasedRewardText.Text = CircusHelper.Signed(loot) + LocaExtensions.PercentSign;
        increasedRewardToolTip.ToolTipTextID = loot < 0 ? "circus_rewards_decreased_tooltip" : "circus_rewards_increased_tooltip";
        increasedRewardToolTip.GetValues = () => [loot.ToNumberString()];
    }
}
