/*
 * Puts the fight's animations, four weapon pictures and the hits and shots of mages and scouts on
 * the shelf. Shots are named by class and number, but classes that shoot alike share the art of
 * one: 2 for mages, 3 for scouts.
 */
namespace KestroGames.Content;

sealed class FightShelf : Shelf
{
    static readonly int[] FistClubBoneAndStone = [0, 4, 5, 7];

    public override void Fill()
    {
        Put($"items/fightanimations{Q}", $"fightspritemapping{Q}", Rest("fight", new
        {
            WeaponHits = Arts("fight/weaponhit", 6),
            HitAnimation1Frames = Arts("fight/claws", FightPictures.Frames),
            HitAnimation2Frames = Arts("fight/swoosh", FightPictures.Frames),
            HitAnimation3Frames = Arts("fight/splat", FightPictures.Frames),
            HitAnimation4Frames = Arts("fight/fire", FightPictures.Frames),
            HitAnimation5Frames = Arts("fight/eagle", FightPictures.Frames),
            BardNotes = Arts("fight/note", 4),
            NecromancerMinions = Arts("fight/minion", 3),
            NecromancerMinionWeapons = Arts("fight/minionweapon", 3),
            NecromancerMinionHits = Arts("fight/minionhit", 3),
        }));
        // These lie in the same bundle as the mapping above.
        foreach (int weapon in FistClubBoneAndStone) Put($"items/fightanimations{Q}", $"fight_weapon_{weapon}{Q}", Art($"fight/weapon/{weapon}"));
        foreach (int number in Range(1, 111)) Put("items/magehits", $"hit_2_{number}", Art($"hit/{number}"), twin: false);
        foreach (int number in Range(1, 111))
        {
            // The asset shot_9_40 is painted from shot/2/40, so a change there shows in four
            // assets.
            foreach (int mage in new[] { 2, 5, 9, 10 }) Put("items/mageshots", $"shot_{mage}_{number}", Art($"shot/2/{number}"), twin: false);
            foreach (int scout in new[] { 3, 7 })
            {
                Put("items/scoutshots", $"shot_{scout}_{number}", Art($"shot/3/{number}"), twin: false);
                // Only numbers 1 to 10 come in five colours as well, which makes 111 + 50 = 161
                // shots for each of the two.
                if (number > 10) continue;
                foreach (int colour in Range(1, 5)) Put("items/scoutshots", $"shot_{scout}_{number}_{colour}", Art($"shot/3/{number}/{colour}"), twin: false);
            }
        }
    }
}
