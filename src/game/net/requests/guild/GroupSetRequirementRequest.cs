namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetRequirementRequest(string requirementText) : ARequest("GroupSetRequirement", requirementText.EscapeString());
