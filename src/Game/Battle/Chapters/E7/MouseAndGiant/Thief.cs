using Game.Battle.Levels;
using Game.Battlefield.Scenery;
using Game.Tanks.Kit;
using Game.Tanks.T101;

namespace Game.Battle.Chapters.E7;

/// <summary>One sees from afar who rides on the giant: a mouse, and a grey one. Wherever he turns, one sees its face; while he is stuck, it blinks.</summary>
sealed class Thief : Component
{
    /// <summary>How many times as large as others of his kind the giant is.</summary>
    const float Giant = 1.3f;

    /// <summary>The size of the mouse: it is proud up there, and small on the ground.</summary>
    const float Size = 2.05f, Alone = 0.75f;

    /// <summary>From the middle of what rides there, in metres; and on the ground.</summary>
    static readonly Vector3 Seat = new(0, 0, 0.4f), Low = new(0, 0, -0.5f);

    /// <summary>Metres by which its strip hangs higher: one is to see its face.</summary>
    const float Ears = 5.1f;

    /// <summary>Degrees by which it bows before the camera: so it sits upright, and at the edge of the picture it does not seem to lie on its side.</summary>
    const float Bow = 52;

    /// <summary>How fast it blinks, in radians per second.</summary>
    const float Blinks = 13;

    SceneObject eyes = null!;

    protected override void OnCreate()
    {
        var (giant, face) = (Object.Get<T101Tank>(), Model.Of<ThiefModel>().Stand());
        eyes = face.Part("eyes");
        var mask = Object.FindNamed("turret")!.Add(new SceneObject("mask", at: Seat, scale: new(Size / Giant)) { face, new Onlooker { Bow = Bow } });
        var (stand, strip) = (giant.DumperBodyTrans!.Parent!, Object.FindBelow<StripPlace>()!);
        (stand.LocalScale, strip.Drop) = (new(Giant), -Ears);
        var hull = Object.Get<BoxCollider>();
        (hull.Center, hull.Size) = (hull.Center * Giant, hull.Size * Giant);
        giant.onSetToMausMode += () => (stand.LocalScale, strip.Drop, mask.LocalPosition, mask.LocalScale) = (Vector3.One, 0, Low, new(Alone));
    }

    protected override void OnUpdate() => eyes.SetActive(Object.Find<Dazzled>() == null || MathF.Sin((float)(Time.Now % 1000) * Blinks) > -0.5f);
}
