namespace KestroGames.Varnquist.View.Components;

/// <summary>Those who talk in the tavern's dialogs, and what the gambler plays with.</summary>
[LiesIn("tavern/subscreensprites", "TavernSubScreenSprites")]
public sealed class TavernSubScreenSprites
{
    public Sprite? CityguardPortraitSprite { get; set; }
    public Sprite? BarkeeperPortraitSprite { get; set; }
    public List<Sprite> Portraits { get; set; } = [];
    public Sprite? Cup { get; set; }
    public Sprite? Ball { get; set; }

    public Sprite? ShellGamerSeriousFrown => Portraits.ElementAtOrDefault(0);
    public Sprite? ShellGamerFrown => Portraits.ElementAtOrDefault(1);
    public Sprite? ShellGamerHappy => Portraits.ElementAtOrDefault(2);
    public Sprite? ShellGamerEyeballsPopping => Portraits.ElementAtOrDefault(3);

    /// <summary>How the gambler looks at a stake.</summary>
    /// <param name="index">The step of the bet.</param>
    public Sprite? GetShellGamerPortrait(int index) => index switch
    {
        1 => ShellGamerSeriousFrown,
        2 => ShellGamerFrown,
        >= 6 and <= 10 => ShellGamerEyeballsPopping,
        _ => ShellGamerHappy,
    };
}
