namespace Game.Combat.Projectiles;

/// <summary>A shell has burst, or a beam burns something. What lies about on a battlefield feels both: else nobody could win with a beam where it has to be shot at.</summary>
/// <param name="Way">How the shell flew, or the beam goes.</param>
/// <param name="Source">Whose it is.</param>
public readonly record struct Strike(Vector3 Place, Vector3 Way, SceneObject? Source)
{
    [field: ThreadStatic] public static event Action<Strike>? Felt;

    internal void Tell() => Felt.Tell(this);
}
