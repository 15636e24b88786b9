/*
 * Assembles a complete tank as one scene object. Physics, health, driving and firing sit at the
 * root beside the caller's driver, while the model and its effects sit in the child "look". The
 * components work together through references handed over here, and TankFate gets the widest set
 * of them.
 */
using Game.Combat.Effects;
using Game.Tanks.Kit;

namespace Game.Battlefield.Trial;

/// <summary>Puts a tank model on wheels: a simple body to try things out with.</summary>
public static class TrialTank
{
    public static readonly Color Red = Color.Hex(0xE5482F), Blue = Color.Hex(0x2E7FE0);

    /// <param name="driver">Whoever tells it where to go and what to fire at.</param>
    public static SceneObject Build(string name, TankModel model, Color team, Equipment equipment, Component driver)
    {
        // One stand is used throughout: it is placed under "look", and the turret, suspension and
        // fate act on that same object.
        var (hull, stand) = (model.Hull, model.Stand(team));
        // Entries run from top to bottom, so a component caught with As must stand above those
        // that use it. The collider's centre is at half its height, 0.46 of 0.92, which puts its
        // underside at the origin.
        return new(name, layer: Layer.Tank)
        {
            new Body { Mass = 12, AngularDrag = 2.5f, CenterOfMass = new(0, 0.25f, 0) },
            new BoxCollider { Center = new(0, 0.46f, 0), Size = new(hull.Width, 0.92f, hull.Length), Friction = 0.8f },
            new Health { Full = equipment.Health, Healing = equipment.Healing }.As(out var strength),
            new Chassis { TopSpeed = equipment.TopSpeed }.As(out var chassis),
            new Turret { Model = stand, ReloadTime = equipment.ReloadTime, Damage = equipment.Damage }.As(out var turret),
            new("look")
            {
                new SmoothMotion(),
                new("shade", at: new(0, 0.03f, 0)) { new Decal { Color = Color.Hex(0x1E1814, 0.6f), Size = new(hull.Width + 0.6f, hull.Length + 0.6f), Softness = 0.55f } },
                stand,
                new Suspension { Hull = stand.Part("hull"), Chassis = chassis, Turret = turret },
                new TrackPrints { Gauge = hull.Width - hull.TrackWidth, Width = hull.TrackWidth, Rear = hull.Length * 0.4f }.As(out var prints),
                new EngineNoise { Chassis = chassis },
            },
            new TankFate { Model = stand, Health = strength, Chassis = chassis, Turret = turret, Prints = prints, Driver = driver, Team = team },
            driver,
        };
    }
}
