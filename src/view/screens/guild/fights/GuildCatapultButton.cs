/*
 * Draws one load amount with its price, which is the amount times Guild.CatapultChargeCost.
 * GuildCatapultScreen calls Setup anew on each choice and decides both room and choice; without
 * room the button is greyed and cannot be pressed.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One amount that the catapult can be loaded with.</summary>
public sealed class GuildCatapultButton : Component
{
    [Bound] LocaText titelText = null!;
    [Bound] KestroText costLabel = null!;
    [Bound] Image mushroomIcon = null!;
    [Bound] SceneObject chosenMark = null!;

    public void Setup(int loadAmount, bool hasRoom, bool isChosen)
    {
        titelText.SetValues($"{loadAmount}");
        costLabel.Text = GuildViewHelper.MushroomCost(loadAmount * Guild.CatapultChargeCost);
        mushroomIcon.ShowInactive(!hasRoom);
        chosenMark.Active = isChosen;
        Get<KestroButton>()!.Interactable = hasRoom;
    }
}
