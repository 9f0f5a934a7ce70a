namespace KestroGames.Varnquist.View.Screens;

/// <summary>The price of a hungry door for the own character, and how it is written on the door.</summary>
public static class DotHungryDoorHelper
{
    static GameModel Model => GameModelManager.CurrentGameModel;

    public static long GetResourcesNeeded(DungeonStep step) =>
        HungryDoors.Price(step, Model.Players.Own.Level, Model.Fortresses.Own.WoodMax, Model.Fortresses.Own.StoneMax, Model.Underworld.SoulsPerHour);

    /// <summary>The open and the secret store are not added up: one of them must hold the whole price.</summary>
    public static bool HasEnoughResources(DungeonStep step)
    {
        var owned = Model.Ressources;
        return GetResourcesNeeded(step) <= step switch
        {
            DungeonStep.HungryDoorWood => Math.Max(owned.Wood, owned.SecretWood),
            DungeonStep.HungryDoorStone => Math.Max(owned.Stone, owned.SecretStone),
            DungeonStep.HungryDoorSouls => owned.Souls,
            DungeonStep.HungryDoorMetal => owned.Metal,
            DungeonStep.HungryDoorArcane => owned.Arcane,
            DungeonStep.HungryDoorHourglass => owned.HourGlassCount,
            _ => -1,
        };
    }

    public static Sprite? GetRessourceSprite(DungeonStep step) => step switch
    {
        DungeonStep.HungryDoorWood => IconProvider.Wood,
        DungeonStep.HungryDoorStone => IconProvider.Stone,
        DungeonStep.HungryDoorSouls => IconProvider.Souls,
        DungeonStep.HungryDoorMetal => IconProvider.Metal,
        DungeonStep.HungryDoorArcane => IconProvider.Arcane,
        DungeonStep.HungryDoorHourglass => IconProvider.HourglassBig,
        _ => null,
    };

    /// <summary>Writes the price, in red while it cannot be paid.</summary>
    public static void SetRessourceAmount(DungeonStep step, KestroText doorAmount)
    {
        doorAmount.Text = GetResourcesNeeded(step).ToNumberString();
        doorAmount.Color = HasEnoughResources(step) ? Color.White : ColorProvider.FontColors.RedLight;
    }
}
