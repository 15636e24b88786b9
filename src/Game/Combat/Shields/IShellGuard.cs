using Game.Combat.Projectiles;

namespace Game.Combat.Shields;

/// <summary>Does something to whatever flies in its scene, wherever that is: a shield, or a wind. <see cref="ShellWalk"/> brings it all shells.</summary>
public interface IShellGuard
{
    /// <summary>A shell is in the air, here or anywhere else.</summary>
    void Meet(IShell shell);
}
