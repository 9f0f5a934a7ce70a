/*
 * Names the HTTP method a WebRequest carries, Get unless another is given.
 */
namespace KestroGames.Engine;

public enum WebVerb { Get, Post, Put, Delete }
