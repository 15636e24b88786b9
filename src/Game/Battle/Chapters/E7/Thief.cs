using Game.Battle.Levels;
using Game.Tanks.Kit;
using Game.Tanks.T101;

namespace Game.Battle.Chapters.E7;

/// <summary>One sees from afar who rides on the giant: a mouse, and a grey one. While he is stuck, its eyes are those that open above him.</summary>
sealed class Thief : Component
{
    /// <summary>How many times as large as others of his kind the giant is.</summary>
    const float Giant = 1.3f;

    /// <summary>The size of the mouse: it is proud up there, and small on the ground.</summary>
    const float Size = 1.65f, Alone = 0.9f;

    /// <summary>How many times as large as usual the eyes are that open above it there, and on the ground.</summary>
    public const float Eyed = 1.85f, AloneEyed = 1.2f;

    /// <summary>From the middle of what rides there, in metres: far back, so that one sees the giant before it; and on the ground.</summary>
    static readonly Vector3 Back = new(0, 0, -0.4f), Low = new(0, 0, -0.9f);

    /// <summary>Metres by which its strip hangs higher: one is to see its face.</summary>
    const float Ears = 3.5f;

    SceneObject eyes = null!;

    protected override void OnCreate()
    {
        var (giant, face) = (Object.Get<T101Tank>(), Model.Of<ThiefModel>().Stand());
        eyes = face.Part("eyes");
        var mask = Object.FindNamed("turret")!.Add(new SceneObject("mask", at: Back, scale: new(Size / Giant)) { face });
        var (stand, strip) = (giant.DumperBodyTrans!.Parent!, Object.FindBelow<StripPlace>()!);
        (stand.LocalScale, strip.Drop) = (new(Giant), -Ears);
        var hull = Object.Get<BoxCollider>();
        (hull.Center, hull.Size) = (hull.Center * Giant, hull.Size * Giant);
        giant.onSetToMausMode += () => (stand.LocalScale, strip.Drop, mask.LocalPosition, mask.LocalScale) = (Vector3.One, 0, Low, new(Alone));
    }

    protected override void OnUpdate() => eyes.SetActive(Object.Find<Dazzled>() == null);
}
