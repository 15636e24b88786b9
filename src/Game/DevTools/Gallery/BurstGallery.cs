using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>
/// How shells burst: explosions behind, strikes on armour in the middle, strikes on the ground in front; from left to right at the three levels of quality.
/// </summary>
[Resource("Gallery/Bursts")]
sealed class BurstGallery : Template
{
    static readonly string[] Bursts = [ResourcePath.shellStrikeFX, ResourcePath.shellHitFX, ResourcePath.tankShellExplosionFX];

    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 14.5f, -6.8f), turn: new(65, 0, 0)) { new Camera { FieldOfView = 42 } },
        Block.Lawn(),
        from row in Enumerable.Range(0, Bursts.Length)
        from quality in Enum.GetValues<Quality>()
        select Burst($"{Bursts[row]}_{(int)quality}", new(5.5f * ((int)quality - 1), 0.1f, 3.6f * (row - 1)),
            isUpright: Bursts[row] == ResourcePath.tankShellExplosionFX),
    };

    static SceneObject Burst(string effect, Vector3 at, bool isUpright)
    {
        var burst = Draft(ResourcePath.FXRoot + effect);
        (burst.LocalPosition, burst.LocalRotation) = (at, Space.Turn(isUpright ? 0 : -60, 0));
        return burst;
    }
}
