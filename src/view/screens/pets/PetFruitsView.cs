namespace KestroGames.Varnquist.View.Components;

/// <summary>Heaps of fruit: one for each element in their order, or a single one.</summary>
public sealed class PetFruitsView : Component
{
    [Bound] List<PetFruitPresenter> fruits = null!;

    /// <summary>The one that is marked among several.</summary>
    public PetType CurrentFruit
    {
        set
        {
            foreach (var fruit in fruits) fruit.SetActive(fruit.Fruit == value);
        }
    }

    public PetFruitPresenter FruitAt(int index) => fruits[index];

    public void SetFruits(GameModel model)
    {
        for (int i = 0; i < fruits.Count; i++) SetFruit(i, (PetType)i, model);
    }

    public void SetFruit(int index, PetType petType, GameModel model) => fruits[index].SetFruitType(petType, model);

    public void SetTooltip(int index, string header, string text)
    {
        var toolTip = fruits[index].Slot.ToolTip!;
        toolTip.UseText = toolTip.UseTextHeader = true;
        toolTip.Type = string.IsNullOrWhiteSpace(header) ? ToolTipType.Plain : ToolTipType.Header;
        toolTip.UpdateHeaderAndTextID(header, text);
    }
}
