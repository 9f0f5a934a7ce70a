namespace KestroGames.Varnquist.View.Components;

/// <summary>The button of a fight that is free now and then, and costs a mushroom in between.</summary>
public static class FightOffer
{
    public static void Show(KestroButton button, LocaText caption, LocaText coolDown, bool isFree, double secondsUntilFree)
    {
        coolDown.Object.Active = !isFree;
        button.ShowCost(costsMushrooms: !isFree);
        string fight = LocaProvider.Localize("fight_free");
        caption.ShowAsItIs(isFree ? fight : $"{fight} ({ResourceLocaHelper.ToMushroomCost(1)})");
        if (!isFree) coolDown.SetValues(TimeLocaHelper.LocalizeCountdown(secondsUntilFree));
    }
}
