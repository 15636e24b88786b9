using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E7;

/// <summary>A cat has followed the mice to the moon. She is on nobody's side: her mallet twitches, and never comes down in time.</summary>
[Resource("Props/MoonCat")]
sealed class MoonCat : Template
{
    static readonly Clip Lurking = new Clip("lurking") { IsEndless = true }
        .Turn("arm", [(0, default), (1.6f, default), (1.75f, new(0, 0, 7)), (1.9f, new(0, 0, -2)), (2.05f, new(0, 0, 6)), (2.6f, default), (4, default)]);

    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<MoonCatModel>().Stand(),
        new Obstacle { Size = new(5, 4, 5) },
        new("helmet", at: MoonCatModel.Helmet) { new GlassHelmet { Radius = MoonCatModel.Glass } },
        new ClipPlayer { Clips = [Lurking], PlaysAtOnce = true },
    };
}
