using Game.Battle.Levels;

namespace Game.Battle.Chapters.E7;

/// <summary>One sees from afar who rides on the giant: a mouse, and a grey one. Its eyes are those that open above him when he is stuck.</summary>
sealed class Thief : Component
{
    /// <summary>From the middle of what rides there, in metres, and the size of its mask as a share of that of other mice.</summary>
    static readonly Vector3 Place = new(0, -0.35f, -0.4f);
    const float Size = 1.1f;

    protected override void OnCreate()
    {
        var mask = Model.Of<MouseModel>().Stand();
        mask.Part("eyes").SetActive(false);
        Object.FindNamed("turret")!.Add(new SceneObject("mask", at: Place, scale: new(Size)) { mask, Model.Of<FurModel>().Stand() });
    }
}
