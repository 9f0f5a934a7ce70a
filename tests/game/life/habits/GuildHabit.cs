/*
 * Looks for a guild at rising level marks, then readies him for attack and defence, fights the
 * demon and the hydra, and pays for cheap skills. All but the move needs a guild, a seat and
 * MayFight, so without them the visit ends early.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Joins the best guild that takes him, looks for a better one now and then, and takes part in all its fights.</summary>
sealed class GuildHabit(DailyPlayer player) : Habit(player)
{
    const int LevelsInAGuild = 50;

    int nextMove = Restrictions.GuildTutorialLevel;

    Membership Own => Me.Membership;

    public override void Visit()
    {
        if (Level >= nextMove && Me.EventOf(CurrentEventType.Hellevator) == null) Move();
        if (Own is not { Guild: { } guild, Seat: { } seat, Beasts: { } beasts, MayFight: true }) return;
        if (guild.Attack != null && seat.AttacksFrom == 0) Send<GroupReadyAttack>();
        if (guild.Defence != null && seat.DefendsFrom == 0) Send<GroupReadyDefense>();
        if (beasts.CanFightDemon) Send<GroupPortalBattle>();
        if (beasts.CanFightHydra) Send<GroupPetBattle>();
        // A skill is raised one step a visit, if its price is in coins alone and no higher than an
        // hour's wage.
        foreach (var skill in Enum.GetValues<GroupSkill>().Where(skill => skill != GroupSkill.Pet || guild.HasPet))
            if (Own.PriceOf(skill) is ( > 0 and var coins, 0) && coins <= Math.Min(Purse.Coins, Me.WagePerHour))
                Send<GroupSkillIncrease>(skill, Own.Skills[(int)skill]);
    }

    void Move()
    {
        // Raised before the search, so a mark is used up even if he already sits in the best
        // guild.
        nextMove += LevelsInAGuild;
        var best = Own.Clubs.All.Where(guild => guild.PlaceFor(Me) != null).MaxBy(guild => guild.Bonus(GroupSkill.Instructor))!;
        if (best.ID == Own.GuildID) return;
        if (Own.Guild != null) Send<GroupRemoveMember>(Me.ID);
        Send<GroupJoin>(best.Name);
    }
}
