/*
 * Looks up mounts by type and attitude together; the first match in list order wins, and no match
 * gives null.
 */
namespace KestroGames.Varnquist.Models;

public sealed class MountData
{
    public List<Mount> Mounts { get; set; } = [];

    public Mount? GetMount(MountType type, Attitude attitude) => Mounts.Find(m => m.Type == type && m.Attitude == attitude);
}
