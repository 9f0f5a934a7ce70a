namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetJoinSlotRequest(int slotIndex, int level, string languageCode = "")
    : ARequest("GroupSetJoinSlot", slotIndex, level, languageCode);
