using Game.Battlefield.Props;
using Game.Combat.Frames;
using Game.Combat.Surroundings;

namespace Game.Battle.Levels;

/// <summary>A small sister of the hidden cube. Somebody has lost several on his way: they lead from the road to where the cube is.</summary>
[Resource("Props/LostBlock")]
sealed class LostBlock : Template
{
    /// <summary>Compared with the cube.</summary>
    const float Share = 0.58f, Size = StarBlockModel.Size * Share;

    protected override SceneObject Build(string name) => new(name, turn: new(0, Chance.Between(0f, 90), 0))
    {
        new NetObject(),
        new Body { Mass = 0.3f, AngularDrag = 0.5f },
        new BoxCollider { Size = new(Size), Center = new(0, Size / 2, 0), Bounciness = 0.3f },
        new NetSyncRigidBody(),
        new SceneRigidObject(),
        new Knocks(),
        new("look", at: new(0, Size / 2, 0)) { new SmoothMotion(), new("block", scale: new(Share)) { Model.Of<LostBlockModel>().Stand() } },
    };
}
