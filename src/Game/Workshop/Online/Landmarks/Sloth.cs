using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Has overslept, and its alarm clock tells how much of the battle is left. Who shoots at it sees it throw a pillow: see <see cref="Shop.PillowFight"/>.</summary>
[Resource("Arenas/Sloth")]
sealed class Sloth : Template
{
    /// <summary>It is as large as a cuddly toy beside a tin one.</summary>
    const float Size = 1.06f;

    protected override SceneObject Build(string name)
    {
        var look = Lively.Stand<SlothModel>();
        look.LocalScale = new(Size);
        return new(name)
        {
            look,
            new("solid", at: new Vector3(0, 0, -0.8f) * Size) { new Obstacle { Size = new Vector3(5.4f, 2.6f, 7.4f) * Size }, new Fragile { Hits = 3, HeedsPlayersOnly = true }.As(out var plush) },
            new Latecomer { Plush = plush, Body = look.Part(SlothModel.Body), Arm = look.Part(SlothModel.Arm), Clock = look.Part(SlothModel.Clock), Hand = look.Part(SlothModel.Hand) },
        };
    }
}
