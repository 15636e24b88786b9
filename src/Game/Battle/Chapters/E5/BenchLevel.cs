/*
 * Gives the chapter's levels their common look: a theme that builds a BenchModel for each map, an
 * evening sky and one warm lamp.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A level of this chapter. Its light comes from one lamp.</summary>
public abstract class BenchLevel : LevelScene
{
    internal static readonly Theme Theme = new() { Draw = static map => new BenchModel(map), Softness = 0, Foreground = -2.5f, Table = Color.Hex(0x4A4464) };

    protected override Daylight Sky => Weather.AfterWork();
    protected override float Strength => 1.15f;

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // BenchModel fades its planks around this same LampOn, so the light and the painted glow
        // share a middle.
        scene.Add(new SceneObject("lamp", at: BenchModel.LampOn(Ground) + new Vector3(0, 6, 0)) { new PointLight { Color = Color.Hex(0xFFD59A), Strength = 2.4f, Radius = 16 } });
    }
}
