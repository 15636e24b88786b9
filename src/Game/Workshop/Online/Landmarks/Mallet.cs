using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Somebody has wanted to know what is in the pig.</summary>
[Resource("Arenas/Mallet")]
sealed class Mallet : Template
{
    /// <summary>Of its model: it hides no more than a wall.</summary>
    const float Size = 0.45f;

    /// <summary>Metres: from the end of its handle to the middle of its head, and from there to where it strikes.</summary>
    public const float Reach = (MalletModel.Length - MalletModel.Radius) * Size, HeadDepth = MalletModel.Depth * Size;

    protected override SceneObject Build(string name)
    {
        const float Length = MalletModel.Length * Size, Head = 2 * MalletModel.Radius * Size;
        var look = Model.Of<MalletModel>().Stand();
        look.LocalScale = new(Size);
        return new(name)
        {
            look,
            new("head", at: new((Length - Head) / 2, 0, 0)) { new Obstacle { Size = new(Head, Head, 2 * HeadDepth) }.As(out var head) },
            new("handle", at: new(-Head / 2, 0, 0)) { new Obstacle { Size = new(Length - Head, 1, 1) }.As(out var handle) },
            new MalletPlace { Look = look, Body = [head, handle] },
        };
    }
}
