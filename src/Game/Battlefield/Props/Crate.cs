namespace Game.Battlefield.Props;

/// <summary>Can be pushed about and shot to pieces. A new one comes after a while.</summary>
[Resource("Props/Crate")]
sealed class Crate : Template
{
    protected override SceneObject Build(string name) => new(name, turn: new(0, Chance.Between(-14f, 14), 0))
    {
        new Body { Mass = 1.6f, AngularDrag = 0.4f },
        new BoxCollider { Size = new(CrateModel.Size), Center = new(0, CrateModel.Size / 2, 0), Friction = 0.7f, Bounciness = 0.15f },
        new Fragile { Hits = 2 },
        new SceneRigidObject(),
        new Breakable { Template = "Props/Crate", Debris = "Props/Splinters", Sound = Sounds.BattlefieldSounds.Splinter },
        new Knocks(),
        new("look") { new SmoothMotion(), Model.Of<CrateModel>().Stand() },
    };
}
