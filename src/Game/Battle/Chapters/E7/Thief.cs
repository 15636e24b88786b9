using Game.Battle.Levels;
using Game.Tanks.T101;

namespace Game.Battle.Chapters.E7;

/// <summary>One sees from afar who rides on the giant: a mouse, and a grey one. Its eyes are those that open above him when he is stuck.</summary>
sealed class Thief : Component
{
    /// <summary>The size of its mask as a share of that of other mice: it is proud up there, and small on the ground.</summary>
    public const float Size = 1.75f;
    const float Alone = 1.1f;

    /// <summary>From the middle of what rides there, in metres: far back, so that one sees the giant before it; and on the ground.</summary>
    static readonly Vector3 Back = new(0, 0, -1.5f), Low = new(0, 0, -0.9f);

    protected override void OnCreate()
    {
        var face = Model.Of<MouseModel>().Stand();
        face.Part("eyes").SetActive(false);
        var mask = Object.FindNamed("turret")!.Add(new SceneObject("mask", at: Back, scale: new(Size)) { face, Model.Of<FurModel>().Stand() });
        Object.Get<T101Tank>().onSetToMausMode += () => (mask.LocalPosition, mask.LocalScale) = (Low, new(Alone));
    }
}
