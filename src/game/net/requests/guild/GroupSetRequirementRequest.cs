namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetRequirementRequest(string requirement) : ARequest("GroupSetRequirement", requirement.EscapeString());
