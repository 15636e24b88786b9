/*
 * Puts a crown on the turret when the tank starts, and listens for its death. Lose then hides that
 * crown and adds a second one to the scene, with a body and a collider, thrown up and towards the
 * local player.
 */
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Damages;

namespace Game.Battle.Chapters.E4;

/// <summary>Wears a crown. When its tank is destroyed that flies off, and rolls to the player's feet.</summary>
sealed class Crowned : VComponent
{
    /// <summary>
    /// Used for the worn crown, the lost one and its collider, so that all three fit.
    /// </summary>
    const float Scale = 0.75f;

    /// <summary>Metres per second, and radians.</summary>
    const float Up = 11, Aside = 3, Spin = 7;

    SceneObject crown = null!;
    NetTankBody tank = null!;

    protected override void OnStart()
    {
        tank = Object.Get<NetTankBody>();
        crown = Object.Part("turret").Add(new SceneObject("crown", at: new(0, 0.36f, -0.15f), scale: new(Scale)) { Model.Of<CrownModel>().Stand() });
        tank.onDead += Lose;
    }

    /// <summary>
    /// The tank is still null if this goes before it has started.
    /// </summary>
    protected override void OnDestroy() => tank?.onDead -= Lose;

    void Lose(DeadType type)
    {
        crown.SetActive(false);
        // Without height, so that the whole of Aside goes along the floor. With no local player
        // there is no direction.
        var way = BaseCampObject.localCampObject is { } player ? (player.Object.Position - crown.Position) with { Y = 0 } : default;
        Scene.Active.Add(new SceneObject("lost crown", at: Scene.Active.PointToLocal(crown.Position + Vector3.UnitY))
        {
            new Body { Mass = 0.5f, AngularDrag = 0.6f, Velocity = way.Normalised() * Aside + new Vector3(0, Up, 0), AngularVelocity = new(Spin, 0, Spin / 3) },
            new BoxCollider { Size = new Vector3(1.4f, 0.7f, 1.4f) * Scale, Center = new(0, 0.3f * Scale, 0), Bounciness = 0.5f },
            new Knocks(),
            new("look", scale: new(Scale)) { new SmoothMotion(), Model.Of<CrownModel>().Stand() },
        });
    }
}
