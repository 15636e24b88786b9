namespace Game.Battlefield.Props;

/// <summary>Looks on until it is hit.</summary>
[Resource("Props/Snowman")]
sealed class Snowman : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new CapsuleCollider { Center = new(0, 0.95f, 0), Radius = 0.5f, Height = 1.9f },
        new Fragile(),
        new Breakable { Template = "Props/Snowman", Debris = "Props/Snow", Sound = Sounds.BattlefieldSounds.Knock },
        new("look") { Model.Of<SnowmanModel>().Stand() },
    };
}
