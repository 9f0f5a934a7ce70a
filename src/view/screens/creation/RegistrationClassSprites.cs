namespace KestroGames.Varnquist.View.Components;

/// <summary>The figures of the class choice, and the light behind them.</summary>
[LiesIn("registration/registrationclasssprites")]
public sealed class RegistrationClassSprites
{
    public Sprite? HighlightSprite { get; set; }

    /// <summary>In the order of the classes' numbers.</summary>
    public List<Sprite> CharacterSprite { get; set; } = [];

    public Sprite GetCharacterSprite(Class characterClass) => CharacterSprite.ElementAtOrDefault((int)characterClass - 1) ?? SpriteProvider.DefaultSprite;
}
