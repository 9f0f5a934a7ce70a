namespace KestroGames.Varnquist.View.Components;

/// <summary>The card of a pet that can become the guild's.</summary>
public sealed class GuildPetView : Component
{
    [Bound] Image image = null!;
    [Bound] Image background = null!;
    [Bound] LocaText nameText = null!;

    /// <summary>From 1 to 100.</summary>
    public int PetID
    {
        get;
        set
        {
            field = value;
            MonsterSprites.LoadMediumPet(image, MonsterOf(value));
            MonsterBackgroundSprites.LoadPetBackground(background, MonsterOf(value));
            nameText.TextID = QuestLocaHelper.MonsterTextID(MonsterOf(value));
        }
    }

    /// <summary>The number of a pet's picture and name.</summary>
    public static int MonsterOf(int petID) => MonsterSprites.PetStartIndex + petID - 1;

    public void OnPetSelected() => Object.GetAbove<GuildPetSelectDialog>()!.Choose(PetID);
}
