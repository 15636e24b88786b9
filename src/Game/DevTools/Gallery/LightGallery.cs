/*
 * Arranges a diorama, a pool, two point lamps, a row of toys and a belt under a given sky. A
 * second camera looks straight down and draws a flat plan into a corner of the picture, 19% wide
 * and 24% high. Tray takes the Daylight from its caller, so the same things can be seen under
 * another sky; Build uses the default one.
 */
using Game.Combat.Paints;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>What light, materials, water and cameras can do, on one tray.</summary>
[Resource("Gallery/Light")]
public sealed class LightGallery : Template
{
    protected override SceneObject Build(string name) => Tray(name, new Daylight());

    /// <summary>The tray under any sky.</summary>
    internal static SceneObject Tray(string name, Daylight daylight)
    {
        // Toys is an iterator and makes new objects each time it is run through; the array has it
        // run just once.
        var toys = Toys().ToArray();
        return new(name)
        {
            new("sky") { daylight },
            new("camera", at: new(0, 11.5f, -13.5f), turn: new(42, 0, 0)) { new Camera { FieldOfView = 42 } },
            new("plan", at: new(0, 30, 0), turn: new(90, 0, 0))
            {
                new Camera { IsMain = false, Order = 1, FlatHeight = 15, Part = (new(0.79f, 0.72f), new(0.98f, 0.96f)) },
            },
            Model.Of<DioramaModel>().Stand(),
            new("pool", at: DioramaModel.PoolPlace) { new Water { Shape = Water.Sheet(DioramaModel.PoolSize, DioramaModel.PoolDepth) } },
            new("lamps", at: new(-3.3f, 0, 2.6f))
            {
                new("warm", at: new(-1.6f, 0.7f, 0)) { new PointLight { Color = Color.Hex(0xFFB070), Strength = 3, Radius = 3 } },
                new("cold", at: new(1.6f, 0.7f, 0)) { new PointLight { Color = Color.Hex(0x70B8FF), Strength = 3, Radius = 3 } },
            },
            toys,
        };
    }

    /// <summary>The same toy in different clothes, from left to right.</summary>
    static IEnumerable<SceneObject> Toys()
    {
        (string Name, Color Team, Action<ModelView> Dress)[] clothes =
        [
            ("red team", TeamColors.Enemy, _ => { }),
            ("blue team", TeamColors.Own, _ => { }),
            ("tinted", Color.White, view => view.Color = Color.Hex(0x9BE08A)),
            ("half there", TeamColors.Enemy, view => view.Color = Color.White.Fade(0.4f)),
            ("glowing", TeamColors.Own, view => view.OwnMaterial.Glow = Color.Hex(0xA04010)),
            ("dissolving", TeamColors.Enemy, view => view.OwnMaterial.Dissolved = 0.45f),
            ("large", Color.Hex(0xF2C14E), view => view.Object.LocalScale = new(1.5f)),
        ];
        // The toys stand 2.1 apart, from x -7.8 to 4.8 for the seventh. An eighth would come to
        // 6.9, close to the belt at 8.2.
        for (var i = 0; i < clothes.Length; i++)
        {
            var toy = Model.Of<ToyModel>().Stand(clothes[i].Team);
            (toy.Name, toy.LocalPosition, toy.LocalRotation) = (clothes[i].Name, new(i * 2.1f - 7.8f, 0, -2.2f), Space.Turn(0, 20));
            // Dressing needs the ModelView of a standing model, so it comes after Stand. It
            // changes colour, material or scale, and leaves place and turn as set above.
            clothes[i].Dress(toy.Get<ModelView>());
            yield return toy;
        }
        var belt = Model.Of<BeltModel>().Stand();
        belt.LocalPosition = new(8.2f, 0, -3.6f);
        // Set on the belt's own material, after Stand has made its view.
        belt.Get<ModelView>().OwnMaterial.RibSpacing = 0.25f;
        yield return belt;
    }
}
