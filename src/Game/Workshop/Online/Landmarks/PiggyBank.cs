using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A pig of china, in the middle of all who fight for its coins. It looks up to them.</summary>
[Resource("Arenas/PiggyBank")]
sealed class PiggyBank : Template
{
    /// <summary>Of its model: it hides hardly anybody.</summary>
    const float Size = 0.6f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<PiggyBankModel>().Stand();
        look.LocalScale = new(Size);
        return new(name) { new Obstacle { Size = new Vector3(6.4f, 7, 9.4f) * Size }, look };
    }
}
