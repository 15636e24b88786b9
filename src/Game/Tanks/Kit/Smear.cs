using Game.Combat;
using Game.Combat.Paints;

namespace Game.Tanks.Kit;

/// <summary>Something sticky on a tank, such as ice cream: so all see what ails it, and for how long. It melts away in the end.</summary>
public sealed class Smear : Component
{
    /// <summary>Seconds in which it spreads over the tank, and in which it melts.</summary>
    const float Spreading = 0.35f, Melting = 3;

    /// <summary>The width and length of the hull around which they are drawn, in metres. Others wear them as much wider or longer as they are.</summary>
    const float Width = 1.6f, Length = 2.4f;

    Vector3 size = Vector3.One;
    readonly double start = Time.Now;

    public required Model Look { get; init; }

    /// <summary>For which it sticks.</summary>
    public required float Seconds { get; init; }

    NetTankBody Tank => field ??= Object.FindAbove<NetTankBody>()!;

    /// <summary>Covers a tank. Who is covered already gets a fresh layer.</summary>
    /// <param name="look">Drawn around the middle of a hull.</param>
    public static void Cover(NetTankBody? tank, Model look, float seconds)
    {
        if (!Config.activateFX || tank?.DumperBodyTrans is not { } hull)
            return;
        hull.FindAllBelow<Smear>().Find(smear => smear.Look == look)?.Object.Destroy();
        var smear = look.Stand();
        smear.Add(new Smear { Look = look, Seconds = seconds });
        hull.Add(smear);
        var parts = smear.FindAllBelow<ModelView>();
        foreach (var part in parts)
            part.Object.Add(new HealthColor_Ignore { hideInBush = true });
        tank.Object.Find<HealthColor>()?.AddMeshRenderers([.. parts]);
    }

    protected override void OnStart()
    {
        Object.LocalScale = new(0.01f);
        if (Object.Parent!.Find<ModelView>()?.Shape is ModelPiece { Model: TankModel { Hull: var hull } })
            size = new(hull.Width / Width, 1, hull.Length / Length);
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.Now - start);
        var (spread, left) = (Ease.Spring(Math.Min(1, age / Spreading)), Math.Clamp((Seconds - age) / Melting, 0, 1));
        Object.LocalScale = size * new Vector3(spread, spread * left, spread) * (0.75f + 0.25f * left);
        if (left == 0 || Tank.hp <= 0)
            Object.Destroy();
    }
}
