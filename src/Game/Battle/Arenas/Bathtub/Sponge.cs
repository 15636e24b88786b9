using Game.Battlefield.Props;
using Game.Combat.Frames;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>A sponge: one hides behind it, and pushes it before oneself. It floats high.</summary>
[Resource("Arenas/Sponge")]
sealed class Sponge : TemplateTable<Sponge.Kind>
{
    /// <param name="Askew">Degrees: how carelessly it has been put there, at most.</param>
    public sealed record Kind(SpongeModel Look, float Askew);

    protected override IReadOnlyDictionary<string, Kind> Rows => new Dictionary<string, Kind>
    {
        ["Rough"] = new(SpongeModel.Rough, Askew: 30),
        ["Pink"] = new(SpongeModel.Pink, Askew: 3),
        ["Yellow"] = new(SpongeModel.Yellow, Askew: 3),
    };

    protected override SceneObject Build(string name, Kind kind) => new(name, turn: new(0, Chance.Between(-kind.Askew, kind.Askew), 0))
    {
        new NetObject(),
        new Body { Mass = 1, AngularDrag = 0.6f },
        new BoxCollider { Size = SpongeModel.Size, Center = new(0, SpongeModel.Size.Y / 2, 0), Friction = 0.7f, Bounciness = 0.2f },
        new NetSyncRigidBody(),
        new SceneRigidObject(),
        new Knocks { Sound = BattlefieldSounds.Bounce },
        new("look") { new SmoothMotion(), kind.Look.Stand() },
    };
}
