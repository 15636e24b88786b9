using Game.Presentation.Cameras;

namespace Game.Combat.Surroundings;

/// <summary>
/// Lies at the foot of a battlefield from whose edge one falls far. The camera does not go down with the player: it stays above the place that he has left, for there
/// is the battle, and below only the carpet.
/// </summary>
public sealed class Tabletop : VComponent
{
    /// <summary>Metres below it at which a tank is lost.</summary>
    const float Depth = 3;

    SceneObject edge = null!;
    SmoothFollow? rig;

    [field: ThreadStatic] public static Tabletop? Instance { get => field.Alive(); private set; }

    /// <summary>See <see cref="NetTankBody.GetDropY"/>.</summary>
    public float DropY => Object.Position.Y - Depth;

    protected override void OnCreate()
    {
        Instance = this;
        edge = Object.Add(new SceneObject("edge"));
    }

    protected override void OnLateUpdate()
    {
        rig ??= Scene.Find<SmoothFollow>();
        if (rig == null || BaseCampObject.localCampObject is not BaseTankBody player)
            return;
        if (player.Object.Position.Y < Object.Position.Y)
        {
            if (rig.Target.Alive()?.IsIn(player.Object) == true)
                rig.Target = edge;
        }
        else if (rig.Target == edge)
            player.SetTargetForCameraFollow();
        else if (player.HasCollision)
            edge.Position = player.Object.Position;
    }
}
