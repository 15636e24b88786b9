using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The man in the moon: he laughs, blinks, and does not let whoever drives about on him out of his eyes.</summary>
static class MoonFace
{
    /// <summary>Metres from his mouth.</summary>
    static readonly Vector3 Eye = new(5.6f, 0, 8.2f);

    static readonly Clip Blinking = new Clip("blinking") { IsEndless = true }
        .Turn("lid", [(0, default), (1.6f, default), (1.68f, new(-75, 0, 0)), (1.78f, new(-75, 0, 0)), (1.9f, default), (4.3f, default)]);

    /// <param name="mouth">Where his tongue lies.</param>
    public static SceneObject Build(Vector3 mouth) => new("face", at: mouth)
    {
        Model.Of<MoonFaceModel>().Stand(),
        new("nose", at: MoonFaceModel.Nose) { new Obstacle { Size = MoonFaceModel.NoseSize } },
        BuildEye(Eye with { X = -Eye.X }),
        BuildEye(Eye),
    };

    static SceneObject BuildEye(Vector3 place)
    {
        var eye = Model.Of<MoonEyeModel>().Stand();
        eye.Part("ball").Add(new Onlooker { Bow = 10 });
        return new("eye", at: place)
        {
            eye,
            new Obstacle { Size = MoonEyeModel.Size },
            new ClipPlayer { Clips = [Blinking], PlaysAtOnce = true },
        };
    }
}
