using Game.Ai.Guards;
using Game.Battle.Levels;
using Game.Combat.Turrets;

namespace Game.Battle.Chapters.E4;

/// <summary>The lamp of a guard on his rounds. He sees nobody outside its light, and it turns red when he has seen somebody.</summary>
sealed class GuardLamp : VComponent
{
    /// <summary>How far aside it shines, in degrees.</summary>
    const float Breadth = 27;

    /// <summary>How quickly its colour changes, as a share in each second.</summary>
    const float Change = 9;

    static readonly Color Calm = Color.Hex(0xFFE3A0), Curious = Color.Hex(0xFFA83C), Angry = Color.Hex(0xFF3A22);

    readonly LightCone cone = new() { Breadth = Breadth };
    readonly PointLight pool = new() { Radius = 6 };
    readonly Glow bulb = new() { Radius = 0.8f };
    AITankController guard = null!;
    BaseTurret turret = null!;
    AIState before;
    Color color = Calm;

    /// <summary>All that burn.</summary>
    [field: ThreadStatic] public static List<GuardLamp> All => field ??= [];

    /// <summary>Whether its light falls on a place.</summary>
    public bool Shines(Vector3 place)
    {
        var way = (place - cone.Object.Position) with { Y = 0 };
        return way.Length() < cone.Radius && Space.Angle(way, turret.Object.Forward with { Y = 0 }) < Breadth
            && !World.Ray(cone.Object.Position, way, out _, Layer.Default, way.Length(), triggers: false);
    }

    /// <summary>It is light: from now on he sees as everybody does.</summary>
    public void PutOut()
    {
        (turret.ViewFieldBreadth, turret.ViewFieldDistance) = (80, 15);
        cone.Object.Destroy();
        Object.Remove(this);
    }

    protected override void OnEnable() => All.Add(this);
    protected override void OnDisable() => All.Remove(this);

    protected override void OnStart()
    {
        (guard, turret) = (Object.Get<AITankController>(), Object.FindBelow<BaseTurret>()!);
        turret.ViewFieldBreadth = Breadth;
        turret.Object.Add(new SceneObject("lamp", at: new(0, 0.45f, 0.35f)) { cone, bulb, new SceneObject("pool", at: new(0, 0.7f, 4.2f)) { pool } });
    }

    protected override void OnLateUpdate()
    {
        if (guard.TankBody is not { hp: > 0 } tank)
        {
            PutOut();
            return;
        }
        var isAngry = guard.aiState is AIState.Locking or AIState.CD;
        if (isAngry && before is AIState.Patrol)
            Notice.Over(tank);
        before = guard.aiState;
        color = Color.Lerp(color, isAngry ? Angry : guard.IsCalled || guard.aiState == AIState.LostTarget ? Curious : Calm, Math.Min(1, Change * Time.Delta));
        (cone.Radius, cone.Color) = (turret.ViewFieldDistance, color.Fade(0.9f));
        (pool.Color, pool.Strength) = (color, 1.3f);
        bulb.Color = color * 0.8f;
    }
}
