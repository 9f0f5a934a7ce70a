namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressBuildUnitStartRequest(UnitType unit, int amount, SkipFlag skip)
    : ARequest("FortressBuildUnitStart", unit, amount, skip);
