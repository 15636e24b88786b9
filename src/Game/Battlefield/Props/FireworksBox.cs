/*
 * Turns Barrel into a box of rockets by giving it another look, another size and a stronger
 * charge, and lets stars fly when that explodes.
 */
using Game.Combat.Damages;

namespace Game.Battlefield.Props;

/// <summary>A box full of rockets. Be somewhere else when they all go off at once.</summary>
[Resource("Props/FireworksBox")]
sealed class FireworksBox : Barrel
{
    protected override Model Look => Model.Of<FireworksBoxModel>();
    protected override Vector3 Size => FireworksBoxModel.Size;

    protected override NetExplosionBarrel Fill(Body body, Collider drum, SceneObject look, SceneObject sparks)
    {
        var powder = new NetExplosionBarrel
        {
            rigidBody = body, colider = drum, render = look, Sparks = sparks, damage = new Damage { damage = 900, isAreaDamage = true, range = 6, range_force = 15 },
        };
        // The object is asked for only at the explosion: here the charge is not on one yet.
        powder.onExploded += () => Template.Make("Props/RocketStars", at: Scene.Active.PointToLocal(powder.Object.Position));
        return powder;
    }
}
