namespace Game.Battlefield;

/// <summary>Where new tanks, shells and props are tried out.</summary>
[Resource("ProvingGround")]
public sealed class ProvingGround : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 18, -10), turn: new(60, 0, 0)) { new Camera() },
    };
}
