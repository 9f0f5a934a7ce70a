/*
 * Records a vote for the app, telling in which store.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerVoteForAppRequest(AppStore appStore) : ARequest("PlayerVoteForApp", appStore);
