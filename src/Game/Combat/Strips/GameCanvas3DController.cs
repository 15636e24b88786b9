namespace Game.Combat.Strips;

/// <summary>Shows what hangs above the tanks while the player fights, and takes it out of sight for all other views.</summary>
public sealed class GameCanvas3DController : VController
{
    /// <summary>The strips have tweens of their own.</summary>
    public const ushort Own = 3;

    [field: ThreadStatic] public static GameCanvas3DController? Instance { get => field.Alive(); private set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
    }
}
