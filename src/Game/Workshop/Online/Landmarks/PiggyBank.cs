using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A pig of china, in the middle of all who fight for its coins. It turns to whoever comes, and looks up to him.</summary>
[Resource("Arenas/PiggyBank")]
sealed class PiggyBank : Template
{
    /// <summary>Of its model: it hides hardly anybody.</summary>
    const float Size = 0.6f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<PiggyBankModel>().Stand();
        look.LocalScale = new(Size);
        return new(name)
        {
            new Obstacle { Size = new Vector3(7.4f, 7, 7.4f) * Size }, // whichever way it looks; its nose is higher than a tank
            new("place", turn: new(0, 180, 0)) { look, new Curious { Head = look } }, // most come from where one looks from
        };
    }
}
