using Game.Ai.Navigation;

namespace Game.Workshop.Things;

/// <summary>Stands in the way, and gives shade.</summary>
[Resource("Construct/21")]
sealed class Tree : Template
{
    /// <summary>The trunk, in metres.</summary>
    const float Radius = 0.24f, Height = 2.4f;

    protected override SceneObject Build(string name) => new(name)
    {
        Chance.Of(PlantModel.Trees).Stand(),
        new CapsuleCollider { Center = new(0, 1, 0), Radius = Radius, Height = Height },
        new ConstructObject { Obstacle = new Vector3(NavSolid.Least) },
    };
}
