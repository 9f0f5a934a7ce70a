/*
 * Feeds a pet; the closing 1 depends on multiFeed being set.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerPetFeedRequest(int petID, int totalFruitCount, bool multiFeed)
    : ARequest("PlayerPetFeed", petID, totalFruitCount, Parameter.When(multiFeed, 1));
