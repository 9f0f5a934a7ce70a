/*
 * Tells MemberWriter.CheckName which known names a text must be among.
 */
namespace KestroGames.Engine;

public enum NameKind { Text, Picture, Sound }
