using Game.Combat.Surroundings;

namespace Game.Battlefield.Props;

/// <summary>Warns of what comes. Whoever drives against it pushes it over.</summary>
[Resource("Props/Sign")]
sealed class Sign : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Body { Mass = 0.8f, AngularDrag = 0.6f },
        new BoxCollider { Size = new(0.9f, 1.5f, 0.3f), Center = new(0, 0.75f, 0), Friction = 0.9f },
        new SceneRigidObject(),
        new Knocks(),
        new("look") { new SmoothMotion(), Model.Of<SignModel>().Stand() },
    };
}
