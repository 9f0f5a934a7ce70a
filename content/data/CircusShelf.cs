/*
 * Fills the circus bundles from the one word "circus", then gives each act of the artists its
 * picture under a monster's number.
 */
namespace KestroGames.Content;

/// <summary>The circus.</summary>
sealed class CircusShelf : Shelf
{
    const int FirstArtist = 1420;

    public override void Fill()
    {
        foreach (var (bundle, asset) in new[]
        {
            ("background", "Background"), ("interaction", "Interaction"), ("monsterbackground", "MonsterBackground"), ("revive", "Revive"),
            ("rewards", "Rewards")
        })
            Put($"circus/{bundle}{Q}", $"Circus{asset}Sprites{Q}", Rest("circus"));
        Put($"circus/circus_intro{Q}", $"circusintrosprites{Q}", Rest("circus"));
        foreach (int act in Range(1, Artists.Count))
        {
            // Acts count from 1, so act 1 is monster 1420 and act 3 is 1422.
            int monster = FirstArtist + act - 1;
            Put($"monsters{Q}/m{monster}{Q}", $"monster{monster}", Art($"artist/act/{act}"));
        }
    }
}
