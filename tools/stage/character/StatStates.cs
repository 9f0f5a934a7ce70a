/*
 * Shows the block of primary and secondary values on its own, without a character sheet around it.
 * Show enters with a class, opens the template and fills both halves from the same hero, then pins
 * one tool tip in each half through Explain.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>A character's values, and how they come about.</summary>
static class StatStates
{
    [State("CharacterStats", "warrior")]
    static void Warrior(PlayedClient client) => Show(client, Class.Warrior, 0, 0);

    [State("CharacterStats", "assassin")]
    static void Assassin(PlayedClient client) => Show(client, Class.Assassin, 4, 1);

    /// <param name="attribute">Whose tool tip shows, and which derived value's.</param>
    static void Show(PlayedClient client, Class own, int attribute, int derived)
    {
        client.Enter(own, level: 57).CloseDialogs();
        var hero = PlayedClient.Model.Players.Own;
        // Fills one of three potion places and leaves the others null. It has to happen before the
        // values are set from the hero.
        hero.Potions = [new(1, 0, 25), null, null];
        var block = Templates.Open("parts/CharacterStats", ScreenManager.ScreenContainer)!;
        var (primary, secondary) = (block.GetBelow<PlayerStatsComponent>()!, block.GetBelow<PlayerSecondaryStatsComponent>()!);
        primary.SetStats(hero.Stats, hero);
        secondary.SetSecondaryStats(hero.Stats, hero.Class, hero.Level, hero.GetPotion(AttributeType.Life), hero.Inventory.SecondWeaponMinDamage,
            hero.Inventory.SecondWeaponMaxDamage, hero);
        client.Host.Run(seconds: 1);
        Explain(primary.Object.GetAllBelow<ToolTip>().ElementAt(attribute), 1);
        Explain(secondary.Object.GetAllBelow<ToolTip>().ElementAt(derived), 0);
        client.Host.Run(seconds: 1);
    }

    /// <summary>
    /// The pivot also decides the side: 1 gives an offset of -400, and 0 gives 200.
    /// </summary>
    static void Explain(ToolTip toolTip, float pivot)
    {
        toolTip.ToolTipPivot = new(0.5f, pivot);
        toolTip.Offset = new(0, pivot > 0 ? -400 : 200);
        toolTip.ForceShow = true;
    }
}
