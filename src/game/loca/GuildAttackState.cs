namespace KestroGames.Varnquist.Loca;

/// <summary>What a guild's page offers and says about attacks.</summary>
public enum GuildAttackState
{
    OwnGuild, MembershipTooShort, OwnIsOnRaid, OwnIsAttacking, OwnCoolingDown, OwnNormalMember,
    OtherIsAttacked, OtherIsAttackedByDifferent, OtherCanNotFightWith, OtherAlreadyUnderAttack, OtherCoolingDown, OtherNormalMember, OtherGuild, OtherGuildNew,
}
