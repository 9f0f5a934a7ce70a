/*
 * Gathers one kind of underworld resource; no amount is sent.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldGatherRequest(UnderworldResourceType resource) : ARequest("UnderworldGather", resource);
