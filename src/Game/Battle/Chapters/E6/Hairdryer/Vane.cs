using Game.Combat;
using Game.Combat.RunningGear;

namespace Game.Battle.Chapters.E6;

/// <summary>A flag on a tank. It hangs about, until a <see cref="Headwind"/> blows: then it stands, and one knows where the next shells will go.</summary>
sealed class Vane : VComponent
{
    /// <summary>Degrees: how far it hangs down when it is calm, how far it flutters in the wind, and how fast that is, in radians per second.</summary>
    const float Limp = 35, Flutter = 8, Pace = 29;

    /// <summary>So far behind that it is seen above the name of its tank.</summary>
    static readonly Vector3 Socket = new(0.5f, 0.35f, -0.9f);

    Spring raised = new(70, 6);
    BaseLifeObject tank = null!;
    SceneObject pole = null!, cloth = null!;

    Headwind Wind => field ??= Scene.Find<Headwind>()!;

    protected override void OnStart()
    {
        tank = Object.Get<BaseLifeObject>();
        pole = Object.FindBelow<DamperBody>()!.Object.Add(new SceneObject("vane", at: Socket) { Model.Of<VaneModel>().Stand() });
        cloth = pole.Part("cloth");
    }

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched)
            return;
        if (tank.hp <= 0)
        {
            pole.Destroy();
            Object.Remove(this);
            return;
        }
        raised.Follow(Wind.IsBlowing ? 1 : 0, Time.Delta);
        var (time, calm) = ((float)(Time.Now % 1000), 1 - raised.Value);
        cloth.Rotation = Quaternion.Slerp(Space.Look(Wind.Object.Forward), Space.Look(tank.Object.Right), Math.Clamp(calm, 0, 1))
            * Space.Turn(Limp * calm + 4 * calm * MathF.Sin(2 * time), Flutter * (1 - calm) * MathF.Sin(Pace * time));
    }
}
