namespace Game.Combat.Projectiles;

/// <summary>Somebody has fired: a shell is on its way, or a beam has opened. Whoever listens for shots hears both.</summary>
/// <param name="Place">Of the muzzle.</param>
/// <param name="Source">Whose it is.</param>
public readonly record struct Bang(Vector3 Place, SceneObject? Source)
{
    [field: ThreadStatic] public static event Action<Bang>? Heard;

    internal void Tell() => Heard.Tell(this);
}
