namespace KestroGames.Varnquist.Loca;

/// <summary>What a guild's page says about its defence.</summary>
public enum GuildDefenseState
{
    MembershipTooShort, OwnIsDefending, OwnCoolingDown, OwnGuild, OtherDefendingAgainst, OtherCoolingDown, OtherIsAttacking, OtherIsNotAttacking,
}
