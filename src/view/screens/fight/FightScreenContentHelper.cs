/*
 * Picks the background for a fight: the fight type chooses the kind, and a picture index or the
 * opponent's portrait chooses the variant. FightScreen uses it to preload the place before the
 * battle opens.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Where a fight takes place.</summary>
public static class FightScreenContentHelper
{
    const int FirstPortalMonster = 500, MonstersPerPortal = 10, PetsPerHabitat = 20;

    public static ContentIdentifier GetBackgroundIdentifier(Fight fight, GameModel model)
    {
        // The opponent's picture number without its sign, or 0 when the second place is empty.
        int monster = Math.Abs(fight.Combatants[1]?.Portrait.Mouth ?? 0);
        // Portal opponents change scenery every ten: 509 gives index 0 and 523 gives (523 - 500) /
        // 10 = 2. Pets do so every twenty. Numbers below the start are held at 0 so that no index
        // turns negative. The pet case without an opponent has to stand before the general one,
        // which would otherwise take it. The tournament index is at least 1, and types not listed
        // get a quest background.
        var (kind, index) = fight.FightType switch
        {
            FightType.PVP => (model.Server.GetDaytime(true) == Daytime.Night ? BackgroundType.ArenaNight : BackgroundType.ArenaDay, 0),
            FightType.Battle => (BackgroundType.GuildBattle, 0),
            FightType.Raid => (BackgroundType.GuildRaid, 0),
            FightType.ClassicDungeon or FightType.Shadow or FightType.TrainingCampDungeon => (BackgroundType.Dungeon, fight.PicIndex),
            FightType.Tower => (BackgroundType.Tower, 0),
            FightType.PlayerPortal or FightType.GuildPortal => (BackgroundType.Portal, Math.Max(0, monster - FirstPortalMonster) / MonstersPerPortal),
            FightType.FortAttack or FightType.FortDefend or FightType.FortDefendNoRevenge => (BackgroundType.FortressBattle, 0),
            FightType.PetsDungeon or FightType.PetsAttack or FightType.PetsDefend when fight.Combatants[1] == null => (BackgroundType.Dungeon, 0),
            FightType.PetsDungeon or FightType.PetsAttack or FightType.PetsDefend =>
                (BackgroundType.Pets, Math.Max(0, monster - MonsterSprites.PetStartIndex) / PetsPerHabitat),
            FightType.Underworld => (BackgroundType.Underworld, 0),
            FightType.GuildPet => (BackgroundType.Hydra, 0),
            FightType.GuildTournament or FightType.GuildTournamentRaid => (BackgroundType.GuildTournament, Math.Max(1, fight.PicIndex)),
            // Watched again, there may be no expedition under way.
            FightType.Expeditions => (BackgroundType.Expeditions, model.Expeditions.Location is > 0 and var here ? here : fight.PicIndex),
            FightType.TravelingDungeon => (BackgroundType.TravelingDungeon, 0),
            FightType.CircusBoss => (BackgroundType.CircusBoss, 0),
            FightType.CircusTrash => (BackgroundType.CircusTrash, 0),
            _ => (BackgroundType.Quest, fight.PicIndex),
        };
        return ContentIdentifierHelper.GetIdentifier(kind, index);
    }
}
