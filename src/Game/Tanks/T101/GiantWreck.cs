using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Deaths;

namespace Game.Tanks.T101;

/// <summary>What is left of the giant when the mouse has gone: it burns for a while, and sinks into the ground.</summary>
sealed class GiantWreck : Component
{
    /// <summary>Seconds for which it glows.</summary>
    const float BurningTime = 4;

    readonly Material burnt = new("burnt") { Soot = 1, Embers = 1 };

    /// <summary>Leaves one where a tank stands. It is in everybody's way, but for the mouse.</summary>
    public static void Leave(NetTankBody tank)
    {
        var hull = Model.Of<T101Model>().Hull;
        var looks = Model.Of<T101Model>().Stand();
        looks.Part("turret").SetActive(false);
        looks.Part("bomb").SetActive(false);
        var wreck = new SceneObject("MausTankBody_Destroyed", at: tank.Object.Position, layer: Layer.TankShellInit)
        {
            new Body { Mass = 8, CenterOfMass = Vector3.Zero }.As(out var body),
            new BoxCollider { Center = new(0, hull.Deck / 2, 0), Size = new(hull.Width, hull.Deck, hull.Length) },
            new DeadController { MarkAsDestroyOnDead = true }.As(out var end),
            new("look") { new SmoothMotion(), looks },
            new GiantWreck(),
        };
        wreck.LocalRotation = tank.Object.Rotation;
        Scene.Active.Add(wreck);
        body.Ignore(tank.RigidBody!);
        end.StartDeadFX(DeadType.DamageDead);
    }

    protected override void OnCreate()
    {
        foreach (var view in Object.FindAllBelow<ModelView>())
            view.Material = burnt;
    }

    protected override void OnUpdate() => burnt.Embers = Math.Max(0, burnt.Embers - Time.Delta / BurningTime);
}
