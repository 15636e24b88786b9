using Game.Combat.Sounds;
using Game.Presentation.Cameras;

namespace Game.Combat.RunningGear;

/// <summary>Lets one see and hear how heavy a tank is when it comes down from a ramp or a spring. It lies on the tank.</summary>
public sealed class TankLanding : VComponent
{
    /// <summary>Metres per second with which a fall is worth anything, and with which it shakes its player's view.</summary>
    const float Soft = 3, Hard = 8;

    /// <summary>How hard the hull goes down on its springs, for each metre per second of the fall, and at most.</summary>
    const float Give = 0.25f, MostGive = 3;

    /// <summary>A tank has come down hard.</summary>
    [field: ThreadStatic] public static event Action<BaseTankBody>? Landed;

    float fall;

    BaseTankBody Tank => field ??= Object.Get<BaseTankBody>();

    protected override void OnStart() => IsEnabled = Config.activateFX;

    protected override void OnFixedUpdate()
    {
        if (!Tank.HasCollision)
            fall = Math.Max(0, -Tank.RigidBody?.Velocity.Y ?? 0);
        else if (fall > 0)
        {
            if (fall > Soft && !Tank.inWater && Tank.hp > 0)
                Land();
            fall = 0;
        }
    }

    void Land()
    {
        Object.FindBelow<DamperBody>()?.Bump(Math.Min(MostGive, fall * Give));
        Template.Make("Effects/Dust", at: Object.Position);
        TankSounds.Landing.PlayAt(Object.Position, Math.Min(1, fall / Hard));
        if (fall <= Hard)
            return;
        Landed.Tell(Tank);
        if (Tank == BaseCampObject.localCampObject)
            CameraController.instance.Alive()?.ShakeCamera();
    }
}
