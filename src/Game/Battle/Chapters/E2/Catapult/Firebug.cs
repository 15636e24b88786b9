/*
 * Puts together the prop: an obstacle of the size of the great Jack, his lively figure, and a
 * blind spot beside it.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>The largest jack-in-the-box of the house has found the matches. The flame lights his face.</summary>
[Resource("Props/Firebug")]
sealed class Firebug : Template
{
    protected override SceneObject Build(string name)
    {
        var jack = Lively.Stand<FirebugModel>(foot: new(5));
        // Hung on the piece that the model marks under this name, so light and glow sit in the
        // middle of the flame.
        jack.Part(FirebugModel.Flame).Add(new SceneObject("light")
        {
            new PointLight { Color = Color.Hex(0xFF9A48), Strength = 3.5f, Radius = 6 },
            new Glow { Color = Color.Hex(0xFFA040) * 0.7f, Radius = 1.9f },
        });
        return new(name)
        {
            new Obstacle { Size = GreatJackModel.Room },
            jack,
            BlindSpot.Build(at: new(-2.7f, 3.1f), size: new(4, 8.9f)),
        };
    }
}
