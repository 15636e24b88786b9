using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Watches the toy shop at night, more or less. Who shoots at it sees it throw a pillow: see <see cref="Shop.PillowFight"/>.</summary>
[Resource("Arenas/Owl")]
sealed class Owl : Template
{
    /// <summary>It is as large as a cuddly toy beside a tin one.</summary>
    const float Size = 0.97f;

    static readonly Color Lamplight = Color.Hex(0xFFB04A);

    protected override SceneObject Build(string name)
    {
        var look = Lively.Stand<OwlModel>();
        look.LocalScale = new(Size);
        look.Part(OwlModel.Lantern).Add(new SceneObject("light", at: OwlModel.Flicker)
        {
            new PointLight { Color = Lamplight, Strength = 2.6f, Radius = 13 },
            new Glow { Color = Lamplight * 0.55f, Radius = 1.8f },
        });
        return new(name)
        {
            look,
            new("solid", at: new Vector3(0, 0, -0.8f) * Size) { new Obstacle { Size = new Vector3(5.6f, 2.6f, 7.4f) * Size }, new Fragile { Hits = 3, HeedsPlayersOnly = true }.As(out var plush) },
            new Watchman
            {
                Plush = plush, Body = look.Part(OwlModel.Body), Wing = look.Part(OwlModel.Wing), Lid = look.Part(OwlModel.Lid),
                Snore = look.Part(OwlModel.Snore), Lantern = look.Part(OwlModel.Lantern),
            },
        };
    }
}
