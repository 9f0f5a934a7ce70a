/*
 * Fills the portrait of a pet from scratch on each Show; it does not follow the model, so the
 * caller shows the pet again after a change.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A pet before the view of its habitat, with name, level and class.</summary>
public sealed class PetWindow : Component
{
    [Bound] Image habitatBackgroundImage = null!;
    [Bound] KestroText nameText = null!;
    [Bound] SceneObject levelPlate = null!;
    [Bound] KestroText levelText = null!;
    [Bound] Image classIcon = null!;
    [Bound] PetCushion cushion = null!;

    public void Show(Pet pet)
    {
        habitatBackgroundImage.Picture = $"place/pets/{ContentIdentifierHelper.ToPetHabitat((int)pet.Type)}";
        cushion.Show(pet);
        nameText.Text = pet.Name();
        levelPlate.Active = pet.IsOwned;
        levelText.Text = PetsLocaHelper.PetText(pet);
        classIcon.Object.Active = pet.HasStats;
        // Without stats pet.Class is not read; the icon, hidden above, keeps its old picture and
        // tooltip until a pet with stats is shown.
        if (!pet.HasStats) return;
        classIcon.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(pet.Class, large: false);
        classIcon.Get<ToolTip>()!.GetText = () => CharacterLocaHelper.LocalizeClassName(pet.Class);
    }
}
