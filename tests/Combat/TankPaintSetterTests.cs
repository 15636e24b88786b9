/*
 * Checks that a paint setter logs the materials below it and blackens the one view it is given.
 */
using Game.Combat.Paints;

namespace Tests.Combat;

public sealed class TankPaintSetterTests
{
    [GameTest]
    public void It_names_each_material_once_and_blackens_one_part_alone()
    {
        var heard = new List<string>();
        // Must listen before the model is placed, or the lines would be missed.
        DLoger.onLog += (_, line) => heard.Add(line);
        var (steel, rubber) = (new Material("E1"), new Material("Track"));
        var (hull, turret, track) = (View(steel), View(steel), View(rubber));
        Place(new("model")
        {
            new TankPaintSetter { meshRenderer = turret },
            new("hull") { hull },
            new("turret") { turret },
            new("track") { track },
        });
        Frames();
        // Hull and turret share one material, so E1 is reported as a duplicate and then listed
        // once.
        Assert.That(heard, Is.EqualTo(new[] { "重复材质球E1", "材质球E1", "材质球Track" }));
        // The colour is set on the view; the shared material stays white, and so does the hull.
        Assert.That(new[] { hull.Color, turret.Color, track.Color, steel.Color }, Is.EqualTo(new[] { Color.White, Color.Black, Color.White, Color.White }));

        static ModelView View(Material material) => new() { Shape = new Mesh(), Material = material };
    }
}
