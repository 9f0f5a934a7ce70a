namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSkillIncreaseRequest(GroupSkill skill, int currentLevel)
    : ARequest("GroupSkillIncrease", skill, currentLevel);
