namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressBuildUnitStartRequest(UnitType unitType, int amount, SkipFlag skip)
    : ARequest("FortressBuildUnitStart", unitType, amount, skip);
