namespace KestroGames.Varnquist.View.Screens;

/// <summary>Opens the pets' screen and those beside it. A pet wins over a tab.</summary>
public sealed record PetPortraitScreenProperties(Pet? Pet, PetTabs Tab = PetTabs.None) : IScreenProperties
{
    /// <summary>Only upright, where the opponent is not always seen.</summary>
    public bool ShowPetAttackOverlay { get; init; }
}
