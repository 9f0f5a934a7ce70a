/*
 * Sorts outcomes: status 200 to 299, another status, or no answer, which includes aborts and
 * timeouts.
 */
namespace KestroGames.Engine;

public enum WebResult { Success, ConnectionFailure, HttpError }
