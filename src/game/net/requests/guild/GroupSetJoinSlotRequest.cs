namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetJoinSlotRequest(int slot, int level, string languageCode = "")
    : ARequest("GroupSetJoinSlot", slot, level, languageCode);
