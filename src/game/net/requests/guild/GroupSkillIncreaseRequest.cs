namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSkillIncreaseRequest(GroupSkill skillIndex, int currentSkillLevel)
    : ARequest("GroupSkillIncrease", skillIndex, currentSkillLevel);
