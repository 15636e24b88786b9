using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A level of this chapter. Its light comes from one lamp.</summary>
public abstract class BenchLevel : LevelScene
{
    internal static readonly Theme Theme = new() { Draw = static map => new BenchModel(map), Softness = 0, Foreground = -2.5f, Table = Color.Hex(0x4E5A54) };

    protected override Daylight Sky => Weather.AfterWork();
    protected override float Strength => 1.15f;

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        if (BenchModel.ViceOn(Ground) is { } vice)
            scene.Add(new SceneObject("captive", at: vice + new Vector3(-0.9f, 3.1f, 0), turn: new(0, 104, 0), scale: new(0.8f, 1.6f, 1.5f)) { Model.Of<DuckModel>().Stand() }); // between the jaws, and rather flat
        scene.Add(new SceneObject("lamp", at: BenchModel.LampOn(Ground) + new Vector3(0, 6, 0)) { new PointLight { Color = Color.Hex(0xFFD59A), Strength = 2.4f, Radius = 16 } });
    }
}
