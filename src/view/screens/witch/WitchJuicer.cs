namespace KestroGames.Varnquist.View.Components;

/// <summary>The fruits below the press, each with the potion that it makes. The press's slot takes them by itself.</summary>
public sealed class WitchJuicer : Component
{
    [Bound] PetFruitsView fruitView = null!;

    public void Show(GameModel model)
    {
        fruitView.Object.Active = Restrictions.HasJuicer(model);
        if (!fruitView.Object.Active) return;
        fruitView.SetFruits(model);
        foreach (var element in PetViewExtensions.Elements)
        {
            var fruit = element.Fruit();
            string name = LocaProvider.Localize(ItemLocaHelper.GetFruitPlural(fruit));
            fruitView.SetTooltip((int)element, name, LocaProvider.Localize("witch_fruit_tooltip", name,
                LocaProvider.Localize(ItemLocaHelper.FruitIdToPotionId(fruit), LocaSettings.FirstPart),
                LocaProvider.Localize(ItemLocaHelper.FruitIdToAttribute(fruit))));
        }
    }
}
