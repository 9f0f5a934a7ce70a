using System.Text;

namespace KestroGames.Varnquist.View.Components;

/// <summary>The values of an item in the compare menu, or why there are none.</summary>
public sealed class CompareMenuItemStats : Component
{
    KestroText Label => Get<KestroText>()!;

    public void Setup(GameModel model, Item item, Class equippedClass, Item? compareWith)
    {
        var builder = new StringBuilder();
        ItemViewHelper.GetAttributeLines(builder, item, model, equippedClass, ItemViewHelper.GetCurrentActiveCharacter(),
            compare: compareWith != null, compareWith);
        Label.Text = builder.ToString().TrimEnd('\n');
    }

    public void Say(string textID) => Label.Text = $"<align=center>{LocaProvider.Localize(textID)}";
}
